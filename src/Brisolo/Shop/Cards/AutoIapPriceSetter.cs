using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo.Shop.UI;

/// <summary>Writes a product's price into a label as soon as the store side knows it.</summary>
public sealed class AutoIapPriceSetter : Component
{
    Label _priceTmp = null!;
    EProductName[] products = [];

    /// <summary>The price is that of the first of the products that has one.</summary>
    public static AutoIapPriceSetter AddTo(Label label, params EProductName[] products) =>
        label.Object.Add<AutoIapPriceSetter>(setter => (setter._priceTmp, setter.products) = (label, products));

    public void SetProductName(EProductName product) => products = [product];

    protected override void OnEnable() => StartRoutine(WritePrice());

    async Steps WritePrice()
    {
        _priceTmp.Text = "-";
        while (!StoreSide.Current.IsReady)
            await Wait.NextFrame;

        if (products.Select(StoreSide.Current.LocalPrice).OfType<string>().FirstOrDefault() is { } price)
            _priceTmp.Text = price;
        else
            Log.Trace($"[Vantrel.AutoIapPriceSetter.Start] not found price. name: {products[0]}");
    }
}
