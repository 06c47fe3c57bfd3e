/*
 * Takes the place of a real shop in tests: each charge becomes a callback in Bills, and a paid
 * answer makes the product owned where it has a lasting effect. While IsAsking is set, nothing
 * counts as owned.
 */
using Brisolo.Shop;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Tests.Shop;

/// <summary>Sells everything for a dollar.</summary>
sealed class TestShop(params EProductName[] owned) : StoreSide
{
    readonly List<EProductName> bought = [.. owned];

    public bool IsAsking { get; set; }

    /// <summary>A slow shop leaves each purchase in <see cref="Bills"/> for the test to answer.</summary>
    public bool IsSlow { get; init; }

    public List<Action<bool>> Bills { get; } = [];

    public override bool IsReady => !IsAsking;

    public override bool Owns(EProductName product) => IsReady && bought.Contains(product);

    public override string? ListedPrice(EProductName product) => "$1";

    public override string? LocalPrice(EProductName product) => "$1";

    protected override void Charge(EProductName product, Action<bool> answer)
    {
        Bills.Add(isPaid =>
        {
            // The purchase is booked before the caller is told, so Owns is already right inside
            // the caller's callback.
            if (isPaid && Products.Of(product).Lasting != null)
                bought.Add(product);
            answer(isPaid);
        });
        // The bill just added is the last one, and a shop that is not slow pays it before Charge
        // returns.
        if (!IsSlow)
            Bills[^1](true);
    }
}
