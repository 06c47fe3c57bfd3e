/*
 * Keeps the currency boxes in step with the game's purses. BuildCurrencies makes the boxes and
 * then the effectors that fly into them, FollowCurrencies ties the counting methods to the game's
 * change events, and ShowCurrencies fills in the present amounts without waiting for an event.
 * LeaveCurrencies undoes the ties. The boxes must be built before an event or a count reaches
 * them.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the player has, in large numbers. Jewels and tokens appear with the first one.</summary>
public sealed partial class UIManager
{
    const float ColumnScale = 1.4f;
    const int ShortNumber = 5;          // letters from which on they are a little smaller
    const float LargeLetters = 28;
    const float SmallerLetters = 25;

    CurrencyBox moneyBox = null!;
    CurrencyBox eventMoneyBox = null!;
    CurrencyBox jewelBox = null!;
    CurrencyBox tokenBox = null!;

    /// <summary>
    /// Four letters still get size 28, five or more get 25.
    /// </summary>
    public static float LetterSize(int letters) => letters < ShortNumber ? LargeLetters : SmallerLetters;

    public void MoneyCount()
    {
        moneyBox.Count(Game.MainMoney);
        eventMoneyBox.Count(Game.EventMoney);
    }

    /// <summary>
    /// Writes into the same box as MoneyCount, so the box shows whichever of the two ran last.
    /// </summary>
    public void MaxMoneyCount() => moneyBox.Count(Game.MaxMainMoney);

    /// <summary>Shows another purse, until money next changes hands.</summary>
    public void SetMoneyCount(int moneyIndex) => moneyBox.Jump(Game.GetMoney(moneyIndex < 0 ? Game.GetMainMoneyIndex : moneyIndex));

    public void SetMaxMoneyCount() => SetMoneyCount(Game.MaxMoneyIndex);

    public void SetMainMoneyCount() => moneyBox.Jump(Game.MainMoney);

    public void JewelCount() => Count(jewelBox, Game.Jewel);

    public void TokenCount() => Count(tokenBox, Game.Token);

    /// <summary>Where a currency is counted.</summary>
    public CurrencyBox BoxOf(ECurrencyType type) => type switch
    {
        ECurrencyType.Jewel => jewelBox,
        ECurrencyType.Token => tokenBox,
        ECurrencyType.Money_Event => eventMoneyBox,
        _ => moneyBox,
    };

    /// <summary>
    /// A hidden box stays hidden at 0, but its count is still passed on. The first amount above 0
    /// switches it on with a pop; a later fall back to 0 leaves it on the screen showing that
    /// count, since nothing here hides it again.
    /// </summary>
    static void Count(CurrencyBox box, long amount)
    {
        if (amount > 0 && !box.Object.Active)
        {
            box.Object.Active = true;
            box.Object.PopUp(PopupSeconds).Id(Kit.TweenId);
        }

        box.Count(amount);
    }

    void BuildCurrencies()
    {
        _currencyView = AddColumn("Currencies");
        moneyBox = CurrencyBox.Build(_currencyView, ECurrencyUIType.Money, "IconMoney", isShown: true);
        eventMoneyBox = CurrencyBox.Build(_currencyView, ECurrencyUIType.EventMoney, "IconEventMoney", isShown: false);
        jewelBox = CurrencyBox.Build(_currencyView, ECurrencyUIType.Jewel, "IconJewel", isShown: true);
        tokenBox = CurrencyBox.Build(_currencyView, ECurrencyUIType.Token, "IconToken", isShown: true);
        // Both start hidden so that Count can let them pop up with the first jewel or token.
        jewelBox.Object.Active = tokenBox.Object.Active = false;
        _currencyView.Refresh();
        // Comes last because the effectors aim at the icons of the four boxes made above.
        BuildEffectors();
    }

    CurrencyView AddColumn(string name)
    {
        SceneObject column = hud.AddBox(name).Pin(Anchor.TopRight).Sized(0, 0).Object;
        column.LocalScale = new Vector3(ColumnScale);
        return column.Add<CurrencyView>();
    }

    void FollowCurrencies()
    {
        Game.MoneyChange += MoneyCount;
        Game.MaxMoneyChange += MaxMoneyCount;
        Game.JewelChange += JewelCount;
        Game.TokenChange += TokenCount;
        Game.SpendRefused += Refuse;
    }

    /// <summary>
    /// Mirrors FollowCurrencies line by line: a handler added there must be removed here too, or
    /// the game keeps calling this object.
    /// </summary>
    void LeaveCurrencies()
    {
        // With no game left there is nothing to let go of.
        if (Game is not { } game)
            return;
        game.MoneyChange -= MoneyCount;
        game.MaxMoneyChange -= MaxMoneyCount;
        game.JewelChange -= JewelCount;
        game.TokenChange -= TokenCount;
        game.SpendRefused -= Refuse;
    }

    void ShowCurrencies()
    {
        MoneyCount();
        JewelCount();
        TokenCount();
    }

    /// <summary>
    /// A currency without a case of its own in BoxOf is refused at the money box.
    /// </summary>
    void Refuse(ECurrencyType type) => BoxOf(type).Refuse();
}
