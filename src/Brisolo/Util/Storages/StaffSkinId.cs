namespace Brisolo;

/// <summary>The looks of drawn staff. Those of a grade count on from its first.</summary>
public enum StaffSkinId
{
    Unknown = 0,
    Normal_Skin01 = 1,
    Magic_Skin01 = 1001,
    Epic_Skin01 = 2001,
    Legend_Skin01 = 3001,
}
