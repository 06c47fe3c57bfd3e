using Rv;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// The price button of all windows. It follows the purses by itself, takes the price when it is clicked, and only then
/// does what its owner wants. The owner says which currency it is; a video is the owner's to show.
/// </summary>
public sealed class CurrencyButtonView : Component
{
    const string HighestLevel = "最高级";

    static readonly Color _txtDiableColor = new(0.866f, 0.866f, 0.866f, 1);

    Price price = new(ECurrencyType.Jewel, 0);
    Action? _action;
    Image Img_Icon = null!;
    Label TMP_Value = null!;
    float initScaleF;
    bool _isEnable;

    /// <summary>Told right before a price is taken.</summary>
    public event Action? Paying;

    /// <summary>Told of a paid click when <see cref="Set"/> gave no action.</summary>
    public event Action? Paid;

    public Button Button { get; private set; } = null!;

    public ECurrencyType CurrencyType => price.Currency;

    /// <summary>Grey and of no use whatever the purse holds, from the next refresh on.</summary>
    public bool DisableButton { get; set; }

    public EOutlineType OutlineType { get; set; } = EOutlineType.Outline2;

    public EWhereToUse WhereToUse { get; set; }

    /// <summary>The video that it offers, if it offers one.</summary>
    public string adName { get; set; } = "";

    /// <summary>It hides while it offers a video that is not ready.</summary>
    public bool isUpdate { get; set; }

    public static CurrencyButtonView Build(SceneObject parent, string name, float width, float height)
    {
        Button button = parent.AddButton(name, ButtonColor.Gray, width, height);
        Label text = button.Write("", Buttons.LetterShare * height, "IconJewel");
        return button.Object.Add<CurrencyButtonView>(view =>
        {
            (view.Button, view.TMP_Value, view.Img_Icon) = (button, text, text.Object.Parent!.Find("Icon")!.Get<Image>()!);
            button.Clicked += view.OnButtonEvent;
        });
    }

    /// <summary>A price of 0 reads "free"; one below 0 says that the highest level is reached.</summary>
    public void Set(ECurrencyType currencyType, int needValue, Action? action)
    {
        _action = action;
        SetCurrencyNeedValue(currencyType, needValue);
    }

    public void SetCurrencyNeedValue(ECurrencyType currencyType, int needValue) => Show(price with { Currency = currencyType, Amount = needValue });

    public void SetMoneyIndex(int moneyIndex) => Show(price with { MoneyIndex = moneyIndex });

    public void Refresh()
    {
        _isEnable = !DisableButton && price.IsWithinReach;

        // Who has too few jewels still sees yellow: a click tells him what is missing.
        bool looksUsable = _isEnable || (!DisableButton && CurrencyType == ECurrencyType.Jewel);
        (ButtonColor Color, Picture? Icon)? look = price.Look(looksUsable);
        Button.Colored(looksUsable && look != null ? look.Value.Color : ButtonColor.Gray, OutlineType);
        TMP_Value.Color = looksUsable ? Color.White : _txtDiableColor;
        if (look == null)
            return;
        Img_Icon.Picture = look.Value.Icon;
        RefreshText();
        if (isUpdate)
            SetLocalScale(CurrencyType != ECurrencyType.AD || (!DisableButton && (AD.IsVideoReady(adName) || adName.Length == 0)));
    }

    /// <summary>Shows or hides the button. With <paramref name="isRv"/> the publisher has a say in the video icon, and hears that it was seen.</summary>
    public void SetLocalScale(bool vis, bool isRv = false)
    {
        if (!isUpdate)
            return;
        initScaleF = initScaleF == 0 ? Object.LocalScale.X : initScaleF;
        Object.LocalScale = vis ? new Vector3(initScaleF, initScaleF, 1) : Vector3.Zero;
        Img_Icon.Object.Active = !isRv || GameTest.IsVideoIconShow();
        if (vis && isRv)
            MyGameTj.VideoShow(adName);
    }

    public void OnButtonEvent()
    {
        if (_isEnable)
            Buy();
        else if (CurrencyType == ECurrencyType.Jewel)
            TellOfTooFewJewels();
    }

    public static void TellOfTooFewJewels()
    {
        MyTipManager.ShowTip("钻石不足");
        Log.Trace("想打开界面");
    }

    protected override void OnEnable()
    {
        gameManager.MoneyChange += Refresh;
        gameManager.JewelChange += Refresh;
        gameManager.TokenChange += Refresh;
        FontManager.Instance.RegisteListener(Refresh);
        Refresh();
    }

    protected override void OnDisable()
    {
        gameManager?.MoneyChange -= Refresh;
        gameManager?.JewelChange -= Refresh;
        gameManager?.TokenChange -= Refresh;
        FontManager.Instance.UnregisteListener(Refresh);
    }

    void Show(Price newPrice)
    {
        price = newPrice;
        Refresh();
    }

    void Buy()
    {
        // Paying tells everybody, and the owner may answer with the next price and action.
        Action? action = _action ?? Paid;
        bool isForJewels = CurrencyType == ECurrencyType.Jewel;
        if (action == null)
            return;
        Paying?.Invoke();
        if (!price.Pay())
            return;
        if (isForJewels)
        {
            Button.Rest(Buttons.DoubleClickSeconds);
            if (WhereToUse != EWhereToUse.None)
                AnalyticsHelper.SendWhereToUseTutorialJewel(WhereToUse);
        }

        action();
    }

    void RefreshText()
    {
        if (CurrencyType == ECurrencyType.AD || price.Amount == 0)
            TMP_Value.Text = stringManager.ChangeKey(LocaleKey.Free).Locale();
        else if (price.Amount < 0)
            TMP_Value.Text = HighestLevel;
        else
            Common.Helper.SetCountText(price.Amount, TMP_Value);
    }
}
