/*
 * Fills the gift sheet for money, which is kept, so it passes 0 seconds and no duration shows.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

public sealed class MoneyGiftView : GiftView
{
    protected override string TitleKey => LocaleKey.Boost_Money;

    protected override void Fill(BoostArea? gift)
    {
        // No gift, or one that isn't a MoneyBoostArea, is worth one MoneyUnit.
        long worth = (gift as MoneyBoostArea)?.Worth ?? gameManager.MoneyUnit;
        Show(GiftThings.MoneyHere(gift?.ItemKind ?? 0), Amounts.OfStage(gameManager.StageId, worth), seconds: 0);
    }
}
