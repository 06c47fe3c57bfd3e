namespace Brisolo;

/// <summary>Things that a restaurant is given for its stars, such as a fountain.</summary>
public sealed class StructuralController : Component
{
    public Structure[] _structures = [];
}
