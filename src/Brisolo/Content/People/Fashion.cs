namespace Brisolo.Content;

/// <summary>Which clothes guests come in. What they take to in one restaurant is still worn in all later ones.</summary>
public static class Fashion
{
    internal static readonly Func<PersonLook, PersonLook>[] AtFirst =
    [
        static guest => guest with { Body = "SweaterTrousers", Hair = "Quiff", Hat = null },
        static guest => guest with { Body = "ShirtSkirt", Hair = "Ponytail", Hat = null, Face = null },
        static guest => guest with { Body = "TeeShorts", Hair = "Short", Hat = "Visor" },
    ];

    /// <summary>Somebody in plain clothes or in those of any restaurant up to this one, each as likely as the others.</summary>
    /// <param name="stageIndex">How many restaurants came before it. An event has none before it.</param>
    public static PersonLook Guest(int stageId, int stageIndex)
    {
        int stagesAgo = Dice.Range(-1, stageIndex + 1);
        return stagesAgo < 0 ? Wardrobe.Guest() : Of(stageId - stagesAgo);
    }

    /// <summary>Somebody who is on holiday like everybody else, and shows that he can afford it.</summary>
    public static PersonLook VipOfEvent(int stageId) => Of(stageId) with { Back = "Cape", Trim = Palette.Gold };

    static PersonLook Of(int stageId) => Dice.Pick(StageLayouts.FashionsOf(stageId))(Wardrobe.Guest());
}
