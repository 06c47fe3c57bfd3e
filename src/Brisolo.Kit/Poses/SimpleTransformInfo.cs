namespace Vantrel.Util.SimpleTF;

/// <summary>Marks a pose: where its own object stands, how it is turned and how large it is.</summary>
public sealed class SimpleTransformInfo : Component
{
    public string Key { get; set; } = "";
}
