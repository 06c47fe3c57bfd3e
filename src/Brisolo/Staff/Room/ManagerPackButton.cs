using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>Points to the pack that holds a restaurant's manager, while he is a product and not the player's yet. Each kind of money has its pack.</summary>
public sealed class ManagerPackButton : Component
{
    const float ScrollSeconds = 0.2f;
    const float SecondsBeforeOffer = 0.3f;

    static readonly EPopupView[] Packs = [EPopupView.STAFF_PACK_1, EPopupView.STAFF_PACK_2, EPopupView.STAFF_PACK_3];

    StaffRoomView screen = null!;
    Label title = null!;

    public Button Button { get; private set; } = null!;

    /// <summary>The list is on its way to the manager: the screen neither scrolls nor closes meanwhile.</summary>
    public bool InAppPopupOpen { get; private set; }

    static int MoneyIndex => gameManager.CurMoneyIndex;

    /// <summary>Nothing is sold, so there is no offer to open.</summary>
    public static void OpenInAppPurchasePopup() => Log.Trace("不展示内购");

    /// <summary>What the button would do in a game that sells the packs: shows the manager's card, and then the offer.</summary>
    public async Steps Co_InAppPopupOpen()
    {
        Hold(isHeld: true);
        if (screen.InAppStaffForm is { } card && !screen.IsNearTop)
        {
            screen.MoveScrollPositionForm(card.Data, ScrollSeconds);
            await Yielders.WaitForSeconds(SecondsBeforeOffer);
        }

        if (MoneyIndex < Packs.Length)
            uiManager.PopupView.Open(Packs[MoneyIndex], isStack: true);
        Hold(isHeld: false);
    }

    internal static ManagerPackButton Build(SceneObject parent, StaffRoomView screen) =>
        parent.AddButton("ManagerPackButton", ButtonColor.Purple, " ", "IconGift", width: 400, height: 80)
            .OnClick(OpenInAppPurchasePopup).Object.Add<ManagerPackButton>(pack =>
                (pack.screen, pack.Button, pack.title) = (screen, pack.Object.Get<Button>()!, pack.Object.GetInChildren<Label>(includeHidden: true)!));

    internal void Refresh()
    {
        Object.Active = screen.InAppStaffForm is { Data.IsUnlock: false } && MoneyIndex < Packs.Length;
        if (Object.Active)
            title.Text = $"{Packs[MoneyIndex]}_TITLE".Locale();
    }

    protected override void OnDisable() => InAppPopupOpen = false;

    void Hold(bool isHeld)
    {
        InAppPopupOpen = isHeld;
        screen.FollowTransition();
    }
}
