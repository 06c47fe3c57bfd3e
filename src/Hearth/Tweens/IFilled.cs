namespace Hearth;

/// <summary>Something that shows how full it is, from 0 to 1.</summary>
public interface IFilled
{
    float Fill { get; set; }
}
