using Game.Tutorial;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>The staff room: a card for each of the restaurant's staff, the manager's on top, and the room in which they sit.</summary>
public sealed class StaffRoomView : Window
{
    const float SecondsBeforeArrivals = 0.25f;
    const float NearTop = 0.06f;        // of the way that the list can be scrolled
    const float RoomShare = 0.36f;      // of a narrow screen

    ViewList<StaffRoomForm> cards = null!;
    StaffLounge lounge = null!;
    Label legend = null!;

    public ScrollView ScrStaff { get; private set; } = null!;

    public ManagerPackButton PackButton { get; private set; } = null!;

    /// <summary>The camera has been asked to visit somebody who was unlocked since the screen opened.</summary>
    public bool FocusStaff { get; set; }

    /// <summary>A card celebrates: the screen neither scrolls nor closes meanwhile.</summary>
    public bool UnlockTransition => cards.Shown.Any(static card => card.IsCelebrating);

    /// <summary>The card of the player's very first helper, until he is unlocked.</summary>
    public StaffRoomForm? FirstStaffForm => cards.Shown.FirstOrDefault(static card => card.Data is { Stage: 0, Index: 0, IsUnlock: false });

    public StaffRoomForm? InAppStaffForm => cards.Shown.LastOrDefault(static card => card.Data.UnlockCostType == ECurrencyType.InApp);

    internal bool IsNearTop => ScrStaff.Content!.AnchoredPosition.Y <= NearTop * ScrStaff.HiddenHeight;

    static IReadOnlyList<StaffRoomInst> Staff => StaffRoomManager.CurStageStaff;

    public StaffRoomForm? GetStaffRoomForm(int index) => cards.Shown.FirstOrDefault(card => card.Data.Index == index);

    public StaffRoomForm? GetLastStaffRoomForm() => cards.Shown.LastOrDefault();

    public void SetScrollPositionForm(StaffRoomInst staff) =>
        ScrStaff.Content!.AnchoredPosition = ScrStaff.Content.AnchoredPosition with { Y = ScrollTo(staff) };

    public void MoveScrollPositionForm(StaffRoomInst staff, float duration) => ScrStaff.Content!.TweenAnchoredPositionY(ScrollTo(staff), duration);

    public void StaffLevelUp(StaffRoomInst staff)
    {
        StaffRoomManager.LevelUpStaffList.Add(staff.Index);
        gameManager.CurStage.Staffs.ElementAtOrDefault(staff.Index)?.StageStaffLevelUp();
        lounge.Sparkle(staff.Index);
    }

    /// <summary>He takes his seat, and it is the turn of the next.</summary>
    public void StaffUnlock(StaffRoomInst staff)
    {
        GetStaffRoomForm(staff.Index + 1)?.UpdateInfo();
        lounge.Welcome(staff.Index);
        PackButton.Refresh();
    }

    internal void FollowTransition() =>
        ScrStaff.Interactable = CloseButton.Interactable = PackButton.Button.Interactable = !UnlockTransition && !PackButton.InAppPopupOpen;

    protected override void Build()
    {
        lounge = StaffLounge.Build();
        SceneObject body = AddFrame(LocaleKey.STAFF_ROOM_TITLE.Locale());
        RoomFit.Replace(body, lounge.FitInto).RoomShare = RoomShare;
        legend = body.AddLabel("Legend", "", TextSizes.Small).Soft();
        SceneObject list = body.AddList("StaffList");
        ScrStaff = list.Parent!.Get<ScrollView>()!;
        cards = new ViewList<StaffRoomForm>(list, parent => StaffRoomForm.Build(parent, this));
        PackButton = ManagerPackButton.Build(body, this);
    }

    protected override void OnOpen()
    {
        FocusStaff = false;
        StaffRoomManager.LevelUpStaffList.Clear();
        legend.Text = LocaleKey.STAFF_ROOM_LEGEND.Locale(MoneySprites.NameOf(Common.EMoneyType.Offline, 0, gameManager.CurMoneyIndex));
        lounge.StageSet(gameManager.StageId, Staff);
        cards.Show(Staff.TakeLast(1).Concat(Staff.SkipLast(1)), static (card, staff) => card.SetInfo(staff));
        PackButton.Refresh();
        FollowTransition();
        CanvasLayout.Settle();
        if (MostWanting() is { } staff)
            SetScrollPositionForm(staff);
        uiManager.ActiveCurrencyAtPopup(isOpen: true);
        TutorialManager.Play(ETutorialType.StaffRoom, FirstStaffForm != null ? 1 : 2);
    }

    protected override void OnClose()
    {
        uiManager.ActiveCurrencyAtPopup(isOpen: false);
        Common.Helper.CheckPlayTime(SecondsBeforeArrivals, static () => StaffRoomManager.StaffUpdate(init: false));
    }

    // The room also goes while another screen lies over this one.
    protected override void OnEnable() => lounge.Object.Active = true;

    protected override void OnDisable() => lounge.OrNull()?.Object.Active = false;

    /// <summary>The manager while he can still learn; else the first who is locked or can.</summary>
    static StaffRoomInst? MostWanting() =>
        Staff.FirstOrDefault(static staff => staff is { IsManager: true, IsUnlock: true } && staff.Level < staff.MaxLevel)
        ?? Staff.FirstOrDefault(static staff => !staff.IsUnlock || staff.Level < staff.MaxLevel);

    float ScrollTo(StaffRoomInst staff) => ScrStaff.HiddenHeight * (1 - Layouts.GetScrollPos(staff.IsManager ? 0 : staff.Index + 1, Staff.Count));
}
