using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo.Shop;

/// <summary>A row of <see cref="Products"/>: what a product gives, and how that is shown and counted.</summary>
public sealed record Product
{
    public ProductFamily Family { get; init; }

    /// <summary>In percent, as its offer button says.</summary>
    public int Discount { get; init; }

    public string Icon { get; init; } = "IconGift";

    public string TitleKey { get; init; } = LocaleKey.Bundle;

    /// <summary>What its card says that it does, besides the amounts.</summary>
    public string? EffectKey { get; init; }

    /// <summary>What holds for as long as it is owned: it is applied with the purchase, and again at every start.</summary>
    public Action<GameManager>? Lasting { get; init; }

    /// <summary>Whatever else it gives once, besides money, jewels and boosts.</summary>
    public Action<GameManager>? Effect { get; init; }

    public int Money { get; init; }

    public int Jewels { get; init; }

    /// <summary>Makes cook and workers faster for a while.</summary>
    public bool HasBoosts { get; init; }

    public bool ShowsStoreButton { get; init; }

    /// <summary>Its name in the statistics; null if it is not reported.</summary>
    public string? Report { get; init; }

    /// <summary>The flag of <see cref="AnalyticsHelper"/> that is up while an offer shows it, and the offer that it then counts for.</summary>
    public (string Mark, EOfferId Id)? Offer { get; init; }

    /// <summary>How many icons fly when it is bought. They are not the amounts.</summary>
    public (int Jewels, int Notes) Flight { get; init; }

    /// <summary>Whoever owns one of its family needs no other.</summary>
    public bool IsOwnedWithFamily => Family is ProductFamily.Ads or ProductFamily.Premium or ProductFamily.VIP;
}
