/*
 * Builds one card of the staff list and keeps it in step with its StaffRoomInst. The private Build
 * creates the parts once; SetInfo then assigns a staff member and calls UpdateInfo, which redraws
 * whatever depends on his state. While enabled, the card also redraws on each change of jewels.
 * Presses on the price buttons go to Choose, and those on the lock cover to UnlockDisable.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.StaffRoom;

/// <summary>The card of one staff member: who he is, what he can do, and what his next step costs. StaffRoomForm.Buying.cs takes that step.</summary>
public sealed partial class StaffRoomForm : Component
{
    StaffRoomView _staffRoomView = null!;
    StaffPortrait portrait = null!;
    StaffButtons buttons = null!;
    AbilityPips[] abilities = [];
    Label _txtName = null!;
    Label _txtLevel = null!;
    Image sweep = null!;
    SceneObject lockCover = null!;

    /// <summary>
    /// Null until the first SetInfo, despite its type, which is why OnEnable checks it.
    /// </summary>
    public StaffRoomInst Data { get; private set; } = null!;

    public SceneObject ManagerMark { get; private set; } = null!;

    public SceneObject NextArrowObj { get; private set; } = null!;

    public static StaffRoomForm Build(SceneObject list, StaffRoomView screen) =>
        list.AddRowCard("StaffCard").Add<StaffRoomForm>(card => card.Build(screen));

    public Picture? GetThumbnail() => portrait.Thumbnail;

    public Picture? GetGradeBackgroundSprite() => portrait.GradeBackground;

    /// <summary>
    /// Names count from 1 while indices count from 0: index 2 gives "Staff3Card" and "Staff3Lock".
    /// </summary>
    public void SetInfo(StaffRoomInst data)
    {
        (Data, Object.Name, _txtName.Text) = (data, $"Staff{data.Index + 1}Card", data.Name);
        Object.Get<Image>()!.Picture = Pictures.Get(data.IsManager ? "CardGold" : "Card");
        ManagerMark.Active = data.IsManager;
        // The arrow sits at the top edge and points from the card above, so the manager and index
        // 0 go without.
        NextArrowObj.Active = !data.IsManager && data.Index > 0;
        lockCover.Name = $"Staff{data.Index + 1}Lock";
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        // Keeps the card as it was during the show, even if jewels change. Co_StaffUnlock calls
        // again when it is done.
        if (IsCelebrating)
            return;
        // No price for an unlocked member means there is no further step, so his present level
        // becomes the highest. The view compares Level with MaxLevel to pick the card it scrolls
        // to.
        if (Data.IsUnlock && StaffPrices.Of(Data) == null)
            Data.SetMaxLevel(Data.Level);
        _txtLevel.Object.Active = Data.IsUnlock;
        StaffRoomManager.SetLevelText(_txtLevel, Data);
        // Whoever is next in turn has no cover although he is locked, so his card can be pressed
        // to hire him.
        lockCover.Active = !Data.IsUnlock && !Data.IsInOrder;
        portrait.Show(Data);
        buttons.Show(Data);
        Array.ForEach(abilities, pips => pips.Show(Data));
    }

    // With the third jewel the video gives way to a price, and with its loss it comes back.
    protected override void OnEnable()
    {
        gameManager.JewelChange += UpdateInfo;
        if (Data != null)
            UpdateInfo();
    }

    protected override void OnDisable()
    {
        gameManager?.JewelChange -= UpdateInfo;
        // Clears the flag before FollowTransition below, which would otherwise still count this
        // card as celebrating and leave the list and the close button locked.
        IsCelebrating = sweep.Object.Active = false;
        buttons.Rest();
        Array.ForEach(abilities, static pips => pips.StopBlinking());
        _staffRoomView.FollowTransition();
    }

    /// <summary>
    /// Runs once per card, before any data is known; the texts stay empty until SetInfo.
    /// </summary>
    void Build(StaffRoomView screen)
    {
        _staffRoomView = screen;
        portrait = new StaffPortrait(Object);
        SceneObject facts = Object.AddColumn("Facts", Anchor.Left, gap: 5);
        SceneObject head = facts.AddRow("Head", Anchor.Left, gap: 4);
        _txtName = head.AddLabel("Name", "", TextSizes.Body);
        head.AddSpace();
        _txtLevel = head.AddLabel("Level", "", TextSizes.Small);
        abilities = [new(facts, StaffAbility.Speed), new(facts, StaffAbility.Capacity), new(facts, StaffAbility.Income)];
        lockCover = Cover(Color.White.WithAlpha(0.4f)).Object.AddPress(UnlockDisable).Object;
        buttons = new StaffButtons(Object, Choose);
        NextArrowObj = Object.AddPicture("NextArrow", "IconArrowDown", 34).Rect.Badge(Anchor.Top, 0, -24).Object;
        ManagerMark = Object.AddPanel("ManagerMark", "BarCoral").Rect.Sized(92, 32).Badge(Anchor.TopLeft, 178, -12).Object;
        ManagerMark.AddText("Text", LocaleKey.MANAGER.Locale(), TextSizes.Small).Rimmed(Inks.Deep(Inks.Coral));
        // The gleam lies inside a transparent cover that clips it, so it shows only while it
        // crosses the card.
        sweep = Cover(Color.Clear).Object.Add<ClipArea>().Object.AddPicture("Sweep", "Glow", 420);
        // The transparent cover spans the whole card and would swallow presses meant for the
        // buttons.
        sweep.Object.Parent!.Get<Image>()!.CatchesPresses = sweep.Object.Active = false;
    }

    /// <summary>
    /// Taken out of the layout, so that it stretches over the card instead of claiming a place
    /// beside the other parts.
    /// </summary>
    Image Cover(Color color)
    {
        Image cover = Object.AddPanel("Cover", "Plate");
        cover.Color = color;
        cover.Object.Add<OutOfLayout>();
        cover.Rect.Stretch();
        return cover;
    }
}
