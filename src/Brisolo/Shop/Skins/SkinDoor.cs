namespace Brisolo;

/// <summary>The ways into the skin screen and out of it, and its button at the edge of the screen.</summary>
public sealed class SkinDoor : IFeature
{
    public const string ButtonName = "SkinButton";

    const int ShopMode = 0;         // of the publisher's switch; any other value opens the skin room

    SceneObject? skinButton;
    SceneObject? GO_skinReddot;

    public bool HasButton => skinButton?.Active == true;

    internal static bool IsShop => gameManager.ABSkinRoom == ShopMode;

    static SkinManager Skins => GameFeatures.Get<SkinManager>();

    /// <summary>A blocked wish is forgotten, and <paramref name="complete"/> is not called.</summary>
    public static void Open(bool isForceOpen, bool behindDoors, Action? complete)
    {
        if (!Common.Helper.ShowEnable(isForceOpen, isTutorial: false))
            return;
        if (behindDoors)
            Rv.AD.CloseHutui();
        TransitionManager.Pass(behindDoors, () =>
        {
            VirtualJoystick.Instance?.JoystickClear();
            uiManager.PopupView.Open(IsShop ? EPopupView.SKIN : EPopupView.SKINROOM, isStack: true, complete: complete);
        });
    }

    public static void Close(bool behindDoors, Action? complete) => TransitionManager.Pass(behindDoors, () =>
    {
        uiManager.PopupView.Close(EPopupView.SKIN);
        uiManager.PopupView.Close(EPopupView.SKINROOM);
        complete?.Invoke();
    });

    public void ShowButton(bool isShown, bool isAnimation = false)
    {
        if (isShown == HasButton)
            return;
        skinButton ??= uiManager.Places.Left.AddHudButton(ButtonName, "IconSkin", static () => uiManager.SkinShopOpen(isForceOpen: false)).Object;
        GO_skinReddot ??= skinButton.AddRedDot();
        skinButton.Active = isShown;
        if (isShown && isAnimation)
            uiManager.ShowBtn(skinButton.Get<UiRect>()!);
        OnUnlockSkinEvent();
    }

    /// <summary>The dot says that a skin is new, or can be paid for.</summary>
    public void OnUnlockSkinEvent() => GO_skinReddot?.Active = Skins.IsUnlockedForAlarm || Skins.HasAnyPurchaseSkin;

    void IFeature.Load()
    {
        gameManager.MoneyChange += OnUnlockSkinEvent;
        gameManager.JewelChange += OnUnlockSkinEvent;
        gameManager.TokenChange += OnUnlockSkinEvent;
        Skins.UnlockSkinEvent += OnUnlockSkinEvent;
    }
}
