using Vantrel.Statics;

namespace Brisolo;

/// <summary>Switches that the publisher sets together. The game must be playable under each of these sets.</summary>
/// <param name="Switches">Each written "KEY=VALUE", with blanks between them.</param>
/// <param name="Date">The day on which the set shows what it is for, if it needs one.</param>
public sealed record SwitchSet(string Name, string Switches, DateTime? Date = null)
{
    /// <summary>The other variant of every screen and table that has one.</summary>
    public const string SecondLayouts =
        "AB_DRAW=0 AB_BALANCE=2 AB_UPGRADE=1 AB_SKIN_UI=1 AB_MONEY=1 AB_SPEEDUP=1 AB_WORKER=1 AB_SEGWAY=1 AB_FIRST_IS=1 AB_BANNER=1 AB_ARROW=1 AB_TABLEAD=1";

    public static readonly SwitchSet[] All =
    [
        new("shipped", ""),
        new("off", string.Join(' ', typeof(RemoteConfig).GetFields().Where(static key => key.IsLiteral).Select(static key => $"{key.GetValue(null)}=0"))),
        new("second", SecondLayouts),
        new("halloween", "AB_DRAW=1", new DateTime(2026, 10, 30)),
        new("christmas", "AB_DRAW=1", new DateTime(2026, 12, 24)),
    ];

    /// <summary>As a line of usage lists them.</summary>
    public static string Names => string.Join('|', All.Select(static set => set.Name));

    public string[] Settings => Switches.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static SwitchSet Named(string name) =>
        Array.Find(All, set => set.Name == name) ?? throw new ArgumentException($"The sets of switches are {Names}, not \"{name}\".");
}
