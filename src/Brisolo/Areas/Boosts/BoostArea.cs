namespace Brisolo;

/// <summary>A spot where a timed boost appears now and then.</summary>
public class BoostArea : Area
{
    /// <summary>The highest kind of boost item that may lie here.</summary>
    public int ItemKindRange { get; set; }
}
