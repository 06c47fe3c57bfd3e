namespace Brisolo;

/// <summary>Models that code asks for by what they mean: a bundle of notes, and a sheet for each grade of staff.</summary>
public enum MeshId
{
    MainMoney,
    EventMoney,
    NormalResume,
    MagicResume,
    EpicResume,
    LegendResume,
    Total,
}
