/*
 * Turns a pack into draws at once while StaffManager.IsOn, and otherwise adds its count to a
 * number stored for that pack type. StaffCollection calls DrawWhatIsOwed when a stage opens, and
 * that pays the stored number through the same Grant.
 */
using Brisolo.Save;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The draws that come with a product. While the game has another staff system they are owed, and not lost.</summary>
public static class BoughtPacks
{
    public static int DrawsOwed(EDrawPackType pack) => Preferences.GetIntWithin(KeyOf(pack), 0, StoredRange.Count.Most);

    internal static void Grant(EDrawPackType pack, int count)
    {
        if (count < 1)
            Log.Error("count is 0");
        else if (!StaffManager.IsOn)
            Preferences.SetInt(KeyOf(pack), StoredRange.Count.Add(DrawsOwed(pack), count));
        else if (pack == EDrawPackType.Junior)
            StaffManager.Draws.Controller.DrawJuniorIAP(count);
        else
            StaffManager.Draws.Controller.DrawSeniorIAP(count);
    }

    internal static void DrawWhatIsOwed()
    {
        foreach (EDrawPackType pack in (ReadOnlySpan<EDrawPackType>)[EDrawPackType.Junior, EDrawPackType.Senior])
        {
            if (!StaffManager.IsOn || DrawsOwed(pack) is not (> 0 and var count))
                continue;
            // Deleted before Grant, so the same debt cannot be paid twice. IsOn was checked above,
            // so Grant draws and does not store the count again.
            Preferences.Delete(KeyOf(pack));
            Grant(pack, count);
        }
    }

    static string KeyOf(EDrawPackType pack) => $"DrawsOwed_{pack}";
}
