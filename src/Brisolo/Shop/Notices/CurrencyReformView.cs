/*
 * Builds the window that CurrencyReformNotice opens after the start when it is due: a row of
 * pictures, a heading, a text and a button. The notice is marked as told while loading, before
 * this window opens, so it does not come again at the next start.
 */
using Vantrel.Statics;

namespace Brisolo.Shop.UI;

/// <summary>Tells a player from the days of one purse that later restaurants now keep their own money.</summary>
public sealed class CurrencyReformView : Window
{
    protected override void Build()
    {
        // The frame has no cross, so the green button below is made the CloseButton.
        SceneObject body = AddFrame(LocaleKey.CURRENCY_REFORM_TITLE1.Locale(), "RibbonBlue", hasCross: false);
        SceneObject card = body.AddCard("Purses");
        SceneObject purses = card.AddRow("Pictures");
        foreach (string picture in (string[])["IconMoneyStack2", "IconArrowRight", "IconMoneyBag", "IconMoneyBag"])
            purses.AddPicture("Picture", picture, picture == "IconArrowRight" ? 64 : 120);
        card.AddLabel("Heading", LocaleKey.CURRENCY_REFORM_TITLE2.Locale(), TextSizes.Heading);
        body.AddParagraph("Text", LocaleKey.CURRENCY_REFORM_DESC.Locale());
        CloseButton = body.AddButton("CloseButton", ButtonColor.Green, LocaleKey.CURRENCY_REFORM_BTN.Locale()).OnClick(Close);
    }
}
