namespace Hearth;

/// <summary>Every object lies on one of 32 layers, and a camera may leave layers out. A name gets its number when it is first used.</summary>
public static class Layers
{
    public const int Count = 32;

    static readonly List<string> Names = ["Default"];

    public static int NumberOf(string name)
    {
        if (!Names.Contains(name))
            Names.Add(Names.Count < Count ? name : throw new InvalidOperationException($"There is no layer left for {name}."));
        return Names.IndexOf(name);
    }

    /// <summary>Whether the main camera shows what lies on this object.</summary>
    public static bool IsSeen(SceneObject thing) => Camera.Main is not { } camera || (camera.HiddenLayers & (1 << thing.Layer)) == 0;
}
