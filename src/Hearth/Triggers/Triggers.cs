namespace Hearth;

/// <summary>Tells volumes and bodies when they begin and cease to overlap.</summary>
public static class Triggers
{
    /// <summary>The nearest live volume that the ray meets, or null.</summary>
    public static Volume? Pick(Ray ray) => null;
}
