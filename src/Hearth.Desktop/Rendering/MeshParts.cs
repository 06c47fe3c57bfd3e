namespace Hearth.Desktop;

/// <summary>Which triangles of a mesh are drawn: light passes through the clear ones, so they come last.</summary>
enum MeshParts
{
    Solid,
    Clear,
    All,
}
