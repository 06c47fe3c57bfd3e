/*
 * Runs the grid of skins and the button row that serves whichever skin is previewed. SelectSkin is
 * the centre: it previews a skin through the base screen and then has UpdateAll redraw the cards
 * and the buttons. The buttons call back into OnCost, OnJewel, OnFree or OnEquip, which unlock or
 * wear the previewed skin. Opening also listens for refused payments, starts the room's music and,
 * if the tutorial is due, leads the player to the free skin; closing undoes the listening and the
 * music.
 */
using Game.Tutorial;
using Rv;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>The skin room: all skins in a grid, and one row of buttons for the one that the cook tries on.</summary>
public sealed class SkinRoomView : SkinScreen
{
    public const int FREE_SKIN_ID = 8;      // an index

    const int ColumnCount = 4;
    const float ButtonWidth = 200;
    const string AdvertSlot = "restart_game";

    ViewList<SkinRoomForm> cards = null!;
    ScrollView _scrSkin = null!;
    SkinButtons buttons = null!;
    Label _txtCondition = null!;
    SceneObject _objSelect = null!;
    SceneObject _btnEquip = null!;

    public SceneObject BtnFree { get; private set; } = null!;

    /// <summary>The card of the free skin, until it is taken.</summary>
    public SkinRoomForm? TutorialSkinRoomForm => cards.Shown.FirstOrDefault(static card => card is { Data.Index: FREE_SKIN_ID, IsLock: true });

    /// <summary>How far down the list is scrolled to show a card: 1 is the top, 0 the bottom.</summary>
    public static float GetScrollPos(int place, int count) =>
        place < count ? Layouts.GetScrollPos(place / ColumnCount, (count + ColumnCount - 1) / ColumnCount) : 1;

    /// <summary>
    /// Cards are matched with Previewed by the skin itself, so Previewed must be set before this is
    /// called. While it is null, the button row is left as it was.
    /// </summary>
    public override void UpdateAll()
    {
        foreach (SkinRoomForm card in cards.Shown)
            card.UpdateInfo(card.Data == Previewed);
        if (Previewed != null)
            SkinButtonInit(Previewed);
    }

    public void SelectSkin(Skin skin)
    {
        OnPrivew(skin);
        UpdateAll();
        // Once the free skin is owned, TutorialSkinRoomForm is null and no skin matches, so this
        // step isn't played again by tapping that card.
        if (skin == TutorialSkinRoomForm?.Data)
            TutorialManager.Play(ETutorialType.SkinRoom, 1);
    }

    internal override void BeforeCost(Skin skin)
    {
        if (skin.CostType == ECurrencyType.Money)
            AD.OpenPlaque(AdvertSlot);
    }

    internal override void OnCost(Skin skin)
    {
        // Only prices in something other than tokens are reported as a transaction.
        Unlock(skin);
        if (skin.CostType != ECurrencyType.Token)
            AnalyticsHelper.Transaction($"skinroom_{skin.id}", skin.cost_value);
    }

    internal override void OnJewel(Skin skin)
    {
        Unlock(skin);
        AD.OpenPlaque(AdvertSlot);
    }

    protected override void Build()
    {
        SceneObject body = AddStageAndFrame(static () => uiManager.SkinShopCloseNoTransition(), turnsByVerticalDrags: true);
        Note.AddIconButton("SkinTotalsButton", ButtonColor.White, "IconInfo", 70).OnClick(static () => uiManager.Windows.Open<SkinTotalsView>())
            .Object.Active = SkinManager.CountsAllOwned;

        SceneObject row = body.AddRow("Buttons");

        // As high with a text as with buttons, so that the list below stays where it is.
        row.Get<ContentFitter>()!.Enabled = false;
        row.Get<UiRect>()!.Sized(0, SkinButtons.Height + (Layouts.Gap / 2));
        _txtCondition = row.AddParagraph("Condition", "").Soft();
        _objSelect = row.AddButton("Worn", ButtonColor.Purple, LocaleKey.SKIN_EQUIPPED.Locale(), "IconTick", ButtonWidth, SkinButtons.Height).Object;
        // Looks like a button but can't be pressed; it only states that the skin is worn.
        _objSelect.Get<Button>()!.Interactable = false;
        _btnEquip = AddGreenButton("EquipSkinButton", LocaleKey.SKIN_EQUIP, () => OnEquip(Previewed!));
        BtnFree = AddGreenButton("FreeSkinGetButton", LocaleKey.Free, OnFree);
        buttons = new SkinButtons(row, this, ButtonWidth) { TakesJewelsForTokenSkins = true };

        SceneObject list = body.AddList("SkinList");
        _scrSkin = list.Parent!.Get<ScrollView>()!;
        SceneObject grid = list.AddGrid("Skins", SkinRoomForm.Size.X, SkinRoomForm.Size.Y);
        (grid.Get<GridLayout>()!.Columns, grid.Get<GridLayout>()!.Spacing) = (ColumnCount, new Vector2(6));
        cards = new ViewList<SkinRoomForm>(grid, parent => SkinRoomForm.Build(parent, card => SelectSkin(card.Data)));

        SceneObject AddGreenButton(string name, string key, Action clicked) =>
            row.AddButton(name, ButtonColor.Green, key.Locale(), width: ButtonWidth, height: SkinButtons.Height).OnClick(clicked).Object;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        // Removing the handler first keeps a single subscription even if the window opens twice
        // without closing; otherwise one refusal would show the message twice.
        gameManager.SpendRefused -= TellOfTooFewTokens;
        gameManager.SpendRefused += TellOfTooFewTokens;
        soundManager.PlaySkinRoomBGM();
        if (TutorialManager.IsEnableTutorial(ETutorialType.SkinRoom))
            Explain();
    }

    protected override void OnClose()
    {
        base.OnClose();
        gameManager.SpendRefused -= TellOfTooFewTokens;
        soundManager.StopSkinRoomBGM();
    }

    /// <summary>
    /// The cards must be filled before SelectSkin, which walks through them to mark the previewed
    /// one. If no skin matches the selected index, the basic one is previewed instead.
    /// </summary>
    protected override void SetList()
    {
        cards.Show(SkinOrder.InRoom(gameManager.OpendedLastStage), static (card, skin) => card.SetInfo(skin));
        SelectSkin(SkinManager.GetSkinData(Skins.SelectedSkinIndex) ?? Skin.Data[SkinManager.BASIC_SKIN_ID]);
        Scroll(1);
    }

    /// <summary>
    /// The count of cards before the skin is its place. In a list of 30, place 9 lies in row 9 / 4
    /// = 2 of (30 + 3) / 4 = 8 rows, counting from 0. A skin that isn't found gives a place equal
    /// to the count, and GetScrollPos then returns 1, the top.
    /// </summary>
    protected override void ScrollTo(Skin skin) => Scroll(GetScrollPos(cards.Shown.TakeWhile(card => card.Data != skin).Count(), Skin.Data.Count));

    protected override void Celebrate(Skin skin)
    {
        base.Celebrate(skin);
        RewardPopupManager.SkinUnlockOpen(skin.id, isForceOpen: true);
    }

    static void TellOfTooFewTokens(ECurrencyType currency)
    {
        if (currency == ECurrencyType.Token)
            SimpleToastMessage.Show(LocaleKey.EMPTY_TOKEN.Locale());
    }

    /// <summary>
    /// Needs the cards to be listed already. If the free skin is owned, there is nothing to point
    /// at, so the tutorial goes straight to step 2 and the list scrolls to the previewed skin.
    /// </summary>
    void Explain()
    {
        ScrollTo(TutorialSkinRoomForm?.Data ?? Previewed!);
        if (TutorialSkinRoomForm != null)
            TutorialManager.Start(ETutorialType.SkinRoom);
        else
            TutorialManager.Play(ETutorialType.SkinRoom, 2);
    }

    void OnFree()
    {
        TutorialManager.Play(ETutorialType.SkinRoom, 2);
        // Guards the gift: the button acts on whatever is previewed, and only the free skin may be
        // unlocked without a price.
        if (Previewed is { Index: FREE_SKIN_ID } skin)
            Unlock(skin);
    }

    /// <summary>
    /// One of four cases holds: worn, owned but not worn, free and not owned, or still to be got.
    /// The free skin is kept out of the last one, so index 8 shows only its own green button and no
    /// price or video. The condition text depends on the skin alone and stays after it is owned.
    /// </summary>
    void SkinButtonInit(Skin skin)
    {
        bool isOwned = Skins.HasSkin(skin.id), isWorn = skin.Index == Skins.SelectedSkinIndex, isFree = skin.Index == FREE_SKIN_ID;
        (_objSelect.Active, _btnEquip.Active, BtnFree.Active) = (isOwned && isWorn, isOwned && !isWorn, isFree && !isOwned);
        (_txtCondition.Object.Active, _txtCondition.Text) = (skin.IsEarned, skin.Condition);
        buttons.Show(skin, isOffered: !isOwned && !isFree);
    }

    void Scroll(float position)
    {
        // The layout has to be settled first, or HiddenHeight could still be that of the list
        // before its cards changed. The speed is cleared so that an earlier swipe doesn't carry
        // the list on. With 800 hidden, position 1 gives an offset of 0, 0.25 gives 600 and 0
        // gives 800.
        CanvasLayout.Settle();
        UiRect content = _scrSkin.Content!;
        (_scrSkin.Speed, content.AnchoredPosition) = (Vector2.Zero, content.AnchoredPosition with { Y = _scrSkin.HiddenHeight * (1 - position) });
    }
}
