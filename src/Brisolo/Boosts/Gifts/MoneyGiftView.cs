using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

public sealed class MoneyGiftView : GiftView
{
    protected override string TitleKey => LocaleKey.Boost_Money;

    protected override void Fill(BoostArea? gift) =>
        Show(GiftThings.MoneyHere(gift?.ItemKind ?? 0), Amounts.OfPurse(gameManager.CurMoneyIndex, (gift as MoneyBoostArea)?.Worth ?? gameManager.MoneyUnit), seconds: 0);
}
