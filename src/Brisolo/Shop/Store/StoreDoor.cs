/*
 * Opens and closes the store window and looks after its HUD button. OpenStoreButtonUI builds the
 * button when it is first needed; until then its three fields are null, so other methods reach
 * them with null checks. Load starts the time rewards, and Run copies their state to the button's
 * dot and caption in every frame.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Brisolo.Shop.UI;
using Game.Tutorial;
using Vantrel.Statics;

namespace Brisolo.Shop;

/// <summary>The ways into the store, and its button at the edge of the screen, which says when something is free.</summary>
public sealed class StoreDoor : IFeature, ITellsState
{
    public const string ButtonName = "StoreButton";

    SceneObject? _iapStoreButton;
    SceneObject? _iapStoreButtonReddot;
    SceneObject? freeCaption;

    public static bool IsOpen => uiManager.Windows.IsOpen<StoreView>() || IsDrawStoreOpen;

    /// <summary>
    /// The draw store is looked up in the window table; if it has no entry there, it counts as
    /// closed.
    /// </summary>
    public static bool IsDrawStoreOpen => WindowTable.Find(EContents.DrawStore) is { } drawStore && uiManager.Windows.IsOpen(drawStore);

    public static void Reset()
    {
        TimeRewardHelper.Reset();
        StoreSide.Current = new StoreSide();
    }

    public static void IAPStoreOpen(bool isForceOpen)
    {
        bool isTutorial = TutorialManager.IsPlayingType(ETutorialType.Draw);
        if (Common.Helper.ShowEnable(isForceOpen, isTutorial))
            uiManager.Windows.Open<StoreView>();
    }

    public static void IAPStoreClose() => uiManager.Windows.Close<StoreView>();

    /// <summary>For the plain player: he fetches a reward whose time has come.</summary>
    public static IEnumerable<Errand> Errands(Habits habits) =>
        GameFeatures.Get<StoreDoor>()._iapStoreButton is { Active: true }
        && TimeRewardHelper.CurrentTimeRewardInfo is { IsOnCoolDown: false } step
            ? [new Errand("fetch a time reward") { Buttons = [ButtonName, TimeRewardProductItemView.ButtonName(step.OrderIndex)] }]
            : [];

    public void OpenStoreButtonUI(bool isAnimation)
    {
        // A repeated call ends here, so a button already on show is not animated again.
        if (_iapStoreButton is { Active: true })
            return;

        _iapStoreButton ??= BuildButton();
        _iapStoreButton.Active = true;
        uiManager.Counters.Reveal(ECurrencyType.Jewel);
        if (isAnimation)
            uiManager.ShowBtn(_iapStoreButton.Get<UiRect>()!);
    }

    /// <summary>
    /// The button is only hidden, not destroyed, so the next opening can use it again.
    /// </summary>
    public void CloseStoreButtonUI() => _iapStoreButton?.Active = false;

    void IFeature.Load() => TimeRewardHelper.Init();

    async Steps IFeature.Run()
    {
        while (true)
        {
            // The dot stays on as long as there is a current time reward, even one still cooling
            // down; the caption depends on IsRewardWaiting instead.
            _iapStoreButtonReddot?.Active = TimeRewardHelper.CurrentTimeRewardInfo != null;
            freeCaption?.Active = TimeRewardHelper.IsRewardWaiting;
            await Wait.NextFrame;
        }
    }

    /// <summary>
    /// With a current reward, "taken" is its OrderIndex; without one it is the length of the chain,
    /// and "secondsLeft" is 0. Time is rounded up, so 0.4 seconds left reads as 1, and a time
    /// already past reads as 0.
    /// </summary>
    void ITellsState.TellState(JsonObject state) => state["timeReward"] = new JsonObject
    {
        ["taken"] = TimeRewardHelper.CurrentTimeRewardInfo?.OrderIndex ?? TimeRewardHelper.Chain.Count,
        ["secondsLeft"] = Math.Max(0, (long)Math.Ceiling(TimeRewardHelper.CurrentTimeRewardInfo?.TimeLeft.TotalSeconds ?? 0)),
    };

    SceneObject BuildButton()
    {
        Button button = uiManager.Places.Right.AddHudButton(ButtonName, "IconStore", static () => IAPStoreOpen(isForceOpen: false));
        freeCaption = button.AddCaption(LocaleKey.SHOP_TR_FREE.Locale()).Object;
        _iapStoreButtonReddot = button.Object.AddRedDot();
        return button.Object;
    }
}
