using Brisolo.Shop;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Tests.Shop;

/// <summary>Sells everything for a dollar.</summary>
sealed class TestShop(params EProductName[] owned) : StoreSide
{
    readonly List<EProductName> bought = [.. owned];

    public bool IsAsking { get; set; }

    public override bool IsReady => !IsAsking;

    public override bool Owns(EProductName product) => IsReady && bought.Contains(product);

    public override string? ListedPrice(EProductName product) => "$1";

    public override string? LocalPrice(EProductName product) => "$1";

    public override void Buy(EProductName product, Action<bool> done)
    {
        if (Products.Of(product).IsOwnedWithFamily)
            bought.Add(product);
        done(true);
    }
}
