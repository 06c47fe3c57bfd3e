using Vantrel.Statics;

namespace Brisolo;

/// <summary>In what one pad differs from the next when it takes its price.</summary>
public sealed record PayRules
{
    public PayHold Hold { get; init; } = PayHold.WhilePaying;

    /// <summary>Of large prices one sees only some notes fly. With fewer than so many units left one sees all.</summary>
    public int AllFlyBelow { get; init; } = 10;

    /// <summary>The stars that come with the last unit.</summary>
    public EStarLevelFacilityType Stars { get; init; } = EStarLevelFacilityType.Other;

    /// <summary>The steps of the first day that end with the last unit.</summary>
    public GuideIndex[] Guide { get; init; } = [];

    /// <summary>Under which name the money is reported, {0} being the restaurant; nothing for pads that don't report.</summary>
    public string Report { get; init; } = "";
}
