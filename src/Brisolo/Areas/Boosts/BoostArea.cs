namespace Brisolo;

/// <summary>A gift on the floor that makes something better for a while. It comes now and then and goes again.</summary>
public class BoostArea : Area
{
    /// <summary>The last of the things that may lie here.</summary>
    public int ItemKindRange { get; set; }
}
