namespace Vantrel.Statics;

/// <summary>A row of a design table. Its public fields are the table's columns and carry their names.</summary>
public abstract class Data
{
    public int id;
    public string key = "";

    /// <summary>Called once, when the row's columns have been read: records file themselves here, or work out what follows from their columns.</summary>
    public virtual void ParseJson()
    {
    }
}
