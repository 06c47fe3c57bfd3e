/*
 * Keeps one button per product family at the right of the screen. Open builds it at the family's
 * first offer and afterwards only shows it again with the new discount, so the icon stays that of
 * the first product. Close hides the button but keeps it in the dictionary for the next Open.
 */
using Brisolo.Shop;
using Vantrel.Liftdeck.IAP_v2;

namespace Brisolo;

/// <summary>A button at the edge of the screen for each family of products, with the discount on it. Only the subscription's leads somewhere.</summary>
public sealed class OfferButtonView : IFeature
{
    readonly Dictionary<ProductFamily, (SceneObject Button, Label Discount)> buttons = [];

    public void Open(EProductName productName)
    {
        Product product = Products.Of(productName);
        if (product.Family == ProductFamily.None)
            return;

        if (!buttons.TryGetValue(product.Family, out (SceneObject Button, Label Discount) shown))
            shown = buttons[product.Family] = Build(product);
        shown.Button.Active = true;
        shown.Discount.Text = product.Discount > 0 ? $"{product.Discount}%" : "";
    }

    /// <summary>
    /// A family without a button yields an empty pair, whose null Button makes this do nothing.
    /// </summary>
    public void Close(EProductName productName) => buttons.GetValueOrDefault(Products.Of(productName).Family).Button?.Active = false;

    static (SceneObject, Label) Build(Product product)
    {
        Button button = uiManager.Places.Right.AddHudButton($"{product.Family}OfferButton", product.Icon, () =>
        {
            if (product.Family == ProductFamily.VIP)
                uiManager.OpenVIPSubscriptionPopup();
        });
        return (button.Object, button.AddCaption());
    }
}
