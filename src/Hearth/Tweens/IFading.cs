namespace Hearth;

/// <summary>Something that can grow transparent as a whole.</summary>
public interface IFading
{
    float Alpha { get; set; }
}
