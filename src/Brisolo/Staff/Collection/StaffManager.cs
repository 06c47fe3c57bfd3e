using Vantrel.Statics;

namespace Brisolo;

/// <summary>Staff who come out of packs. There is no draw yet, so it only keeps count of the draws that the player has paid for.</summary>
public static class StaffManager
{
    public static void DrawJuniorPack(int count) => Owe(EDrawPackType.Junior, count);

    public static void DrawSeniorPack(int count) => Owe(EDrawPackType.Senior, count);

    public static int DrawsOwed(EDrawPackType pack) => Preferences.GetInt(KeyOf(pack));

    static void Owe(EDrawPackType pack, int count) => Preferences.SetInt(KeyOf(pack), DrawsOwed(pack) + count);

    static string KeyOf(EDrawPackType pack) => $"DrawsOwed_{pack}";
}
