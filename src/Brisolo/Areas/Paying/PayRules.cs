using Vantrel.Statics;

namespace Brisolo;

/// <summary>The settings in which kinds of pads differ.</summary>
public sealed record PayRules
{
    public PayHold Hold { get; init; } = PayHold.WhilePaying;

    /// <summary>Only some notes of a large price are shown flying; all are, once fewer units than this are left.</summary>
    public int AllFlyBelow { get; init; } = 10;

    /// <summary>The stars that come with the last unit.</summary>
    public EStarLevelFacilityType Stars { get; init; } = EStarLevelFacilityType.Other;

    /// <summary>The guide steps that end with the last unit.</summary>
    public GuideIndex[] Guide { get; init; } = [];

    /// <summary>The guide's hint and arrow go as soon as the player pays, not only with the last unit.</summary>
    public bool HidesGuideWhilePaying { get; init; }

    /// <summary>Under which name the money is reported, {0} being the restaurant; nothing for pads that don't report.</summary>
    public string Report { get; init; } = "";
}
