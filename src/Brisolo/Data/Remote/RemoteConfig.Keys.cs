/*
 * Names the switches as constants, so that callers pass a key to the RemoteConfigAs methods
 * without spelling it out. Each value is the constant's own name through nameof, and that text is
 * looked up among the overrides and then as a row's key. Renaming a constant therefore changes the
 * key, and the row under the old name is no longer found.
 */
namespace Vantrel.Statics;

/// <summary>The keys of all switches that something reads.</summary>
public sealed partial class RemoteConfig
{
    // Adverts between screens while the game pauses.
    public const string PD_ON = nameof(PD_ON);
    public const string PD_INTERVAL = nameof(PD_INTERVAL);

    // The lucky draw with real prizes.
    public const string USPATH_A = nameof(USPATH_A);
    public const string RE_USE = nameof(RE_USE);
    public const string RE_MV = nameof(RE_MV);
    public const string RB_TC = nameof(RB_TC);

    // Offers that follow one another.
    public const string AB_RO_ACT = nameof(AB_RO_ACT);
    public const string AB_RO_ON = nameof(AB_RO_ON);
    public const string AB_RO_OFF = nameof(AB_RO_OFF);

    // Which variant of a screen or a system a player gets.
    public const string AB_ARROW = nameof(AB_ARROW);
    public const string AB_WORKER = nameof(AB_WORKER);
    public const string AB_UPGRADE = nameof(AB_UPGRADE);
    public const string AB_NOADS = nameof(AB_NOADS);
    public const string AB_SEGWAY = nameof(AB_SEGWAY);
    /// <summary>
    /// Without a row this reads as 0, which replaces the 1 that Switches.FloorADObject starts with
    /// as soon as the switches are loaded.
    /// </summary>
    public const string AB_FLOORAD = nameof(AB_FLOORAD);
    public const string AB_TABLEAD = nameof(AB_TABLEAD);
    public const string AB_SPEEDUP = nameof(AB_SPEEDUP);
    public const string AB_OFF_GET = nameof(AB_OFF_GET);
    public const string AB_SPD_OFS = nameof(AB_SPD_OFS);
    public const string AB_FIRST_IS = nameof(AB_FIRST_IS);
    /// <summary>
    /// At 0, players with User.NoAds see no banner; any other value turns Switches.IsNoBanner off
    /// even for them.
    /// </summary>
    public const string AB_BANNER = nameof(AB_BANNER);
    public const string AB_ISPOPUP = nameof(AB_ISPOPUP);
    public const string AB_SKIN_UI = nameof(AB_SKIN_UI);
    /// <summary>
    /// Fills Switches.ABStaffRoom: 0 for hired workers, 1 for drawn staff, 2 for the staff room.
    /// </summary>
    public const string AB_DRAW = nameof(AB_DRAW);
    /// <summary>
    /// Read once by ABTestKeyHelper.StageObject and kept until the tables are cleared. Text that is
    /// no whole number counts as 1, the first set.
    /// </summary>
    public const string AB_BALANCE = nameof(AB_BALANCE);
    public const string AB_MONEY = nameof(AB_MONEY);

    // The roulette.
    public const string AB_RL_ACT = nameof(AB_RL_ACT);
    public const string AB_RL_G_ID = nameof(AB_RL_G_ID);
    public const string AB_RL_MAX = nameof(AB_RL_MAX);
    public const string AB_RL_RV = nameof(AB_RL_RV);
    public const string AB_RL_TIME = nameof(AB_RL_TIME);
    public const string AB_RL_TC = nameof(AB_RL_TC);

    // The delivery event.
    public const string AB_DV_ACT = nameof(AB_DV_ACT);
    public const string AB_DV_ON = nameof(AB_DV_ON);
    public const string AB_DV_OFF = nameof(AB_DV_OFF);
    public const string AB_DV_TC = nameof(AB_DV_TC);
    public const string AB_DV_PRD1 = nameof(AB_DV_PRD1);

    // The eating challenge.
    public const string AB_EC_ON = nameof(AB_EC_ON);
    public const string AB_EC_OFF = nameof(AB_EC_OFF);

    // Christmas and other seasons.
    public const string AB_SEASON = nameof(AB_SEASON);
    public const string AB_SE_BGM = nameof(AB_SE_BGM);
    public const string AB_SE_S_D = nameof(AB_SE_S_D);
    public const string AB_SE_E_D = nameof(AB_SE_E_D);
}
