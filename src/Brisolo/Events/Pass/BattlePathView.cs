/*
 * Shows the pass and turns presses into claims and unlocks. Build makes the frame once; OnOpen
 * picks the restaurant's pictures, fills the rows and scrolls to what matters next. Both a claim
 * and a finished video change BattlePathManager first and then call Refresh, which asks it anew
 * for each head and card. OnOpen and OnClose are a pair: what one switches, the other switches
 * back.
 */
using Brisolo.Content;
using Game.Tutorial;
using Rv;
using Vantrel.Statics;
using Vantrel.Util.STM;
using static Brisolo.BattlePathManager;

namespace Brisolo;

/// <summary>The window of the star pass: a head for each track, over a list with a row for each level.</summary>
public sealed class BattlePathView : Window
{
    /// <summary>
    /// Told in two places: when the Ceo video is asked for too early, and when a Ceo reward is
    /// pressed before its neighbour.
    /// </summary>
    const string ManagerFirst = "需先获取主管级奖励";
    const float Width = 690;
    const float ListHeight = 640;
    const float HeadHeight = 130;
    /// <summary>
    /// The distance from one row to the next, from which ScrollToNext reckons; it must match how
    /// the list really spaces its rows.
    /// </summary>
    const float RowPitch = BattlePathCell.Height + (0.75f * Layouts.Gap);

    /// <summary>
    /// In the order of EBattlePathType, whose number is the index.
    /// </summary>
    static readonly string[] TrackNames = [LocaleKey.Free, LocaleKey.PASS_MANAGER, LocaleKey.PASS_CEO];

    (SceneObject Button, SceneObject Rank)[] heads = [];
    ViewList<BattlePathRow> rows = null!;
    SceneObject list = null!;
    Image logo = null!;
    Image outfit = null!;

    /// <summary>
    /// Cells[0] is the free track. The states are those of the last Refresh, so ask only after one.
    /// </summary>
    public SceneObject? FirstFreeReward =>
        rows.Shown.Select(static row => row.Cells[0]).FirstOrDefault(static cell => cell.State == EClaimState.Waiting)?.Object;

    public override bool CanOpen => BattlePathHelper.LevelsOf(gameManager.StageId) > 0;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.BURGER_FUNDS.Locale(), width: Width);
        SceneObject banner = body.AddRow("Banner");
        logo = banner.AddPicture("Logo", "IconStar", 92);
        SceneObject words = banner.AddColumn("Words", gap: 2);
        words.AddParagraph("What", LocaleKey.BURGER_FUNDS_DESC.Locale());
        words.AddParagraph("How", LocaleKey.PASS_HINT.Locale(), TextSizes.Small).Soft();
        outfit = banner.AddPicture("Outfit", "IconSkin", 110);

        SceneObject tracks = body.AddRow("Tracks", gap: BattlePathRow.Gap);
        tracks.AddBox("Stars").Sized(BattlePathRow.StarWidth, 0);
        heads = [.. Tracks.Select(track => AddHead(tracks, track))];
        list = body.AddList("Levels", ListHeight);
        rows = new(list, parent => BattlePathRow.Build(parent, Take));
        Object.Add<MyPanelSetAdsStatus>();
        // The cards show what would arrive now, so a doubling or a change of room in the purses
        // has to redraw them.
        Follow(static () => Prize.Conditions, Refresh);
    }

    protected override void OnOpen()
    {
        AD.OpenPlaque(AD.AdNames.game_in);
        GameCtrl.inst.CanOnLineTime_B = false;
        uiManager.ActiveCurrencyAtPopup(true);
        logo.Picture = SpriteStorage.Get(BattlePathId.Stage0_Thumbnail + gameManager.StageId);
        outfit.Picture = SpriteStorage.Get(BattlePathId.Skin19 + gameManager.StageId);
        // Comes before the scrolling and the tutorial, since both read the rows that it fills.
        Refresh();
        ScrollToNext();
        if (FirstFreeReward != null)
            TutorialManager.Play(ETutorialType.BattlePath, 1);
        else if (TutorialManager.IsPlayingType(ETutorialType.BattlePath))
            TutorialManager.Close(ETutorialType.BattlePath);    // or the hand would send the player back here again and again
    }

    protected override void OnClose()
    {
        GameCtrl.inst.CanOnLineTime_B = gameManager.ShowReview = true;
        uiManager.ActiveCurrencyAtPopup(false);
        // Claims made in the window may have left nothing waiting, so the dot is worked out again.
        Instance.RefreshRedDot();
    }

    (SceneObject, SceneObject) AddHead(SceneObject tracks, EBattlePathType track)
    {
        Image head = tracks.AddPanel($"{track}Track");
        head.Picture = SpriteStorage.Get(BattlePathId.FreeTitle + (int)track);
        head.Rect.Sized(BattlePathCell.Width, HeadHeight);
        head.Object.AddText("Name", TrackNames[(int)track].Locale(), TextSizes.Body).Rimmed(Inks.Ink.WithAlpha(0.6f)).Rect.Band(Anchor.Top, 6, 42);
        Image rank = head.Object.AddPicture("Rank", "IconStar", 68);
        rank.Picture = SpriteStorage.Get(BattlePathId.FreeRank + (int)track);
        rank.Rect.Pin(Anchor.Bottom, 0, 12);
        // Shares its place at the bottom of the head with the rank picture; Refresh keeps just one
        // of them active.
        Button button = head.Object.AddButton(
            $"{track}TrackVideoButton", ButtonColor.Blue, LocaleKey.PASS_OPEN.Locale(), "IconAd", BattlePathCell.Width - 18, 68);
        button.OnClick(() => OpenForVideo(track)).Object.Get<UiRect>()!.Pin(Anchor.Bottom, 0, 12);
        button.Object.Add<MyAdAuditSwitchV>(audit => (audit.videoAdName, audit.rvIcon) = (AD.AdNames.buff_mfzs, [button.Object.FindDeep("Icon")!]));
        return (button.Object, rank.Object);
    }

    void Refresh()
    {
        foreach (((SceneObject button, SceneObject rank), EBattlePathType track) in heads.Zip(Tracks))
        {
            (button.Active, rank.Active) = (!IsUnlocked(track), IsUnlocked(track));
            // The free track is always open, so its button never gets here and track - 1 always
            // exists. With Manager closed the Ceo button turns gray, yet a press still brings the
            // tip.
            if (button.Active)
                button.Get<Button>()!.Colored(IsUnlocked(track - 1) ? ButtonColor.Blue : ButtonColor.Gray);
        }

        rows.Show(Enumerable.Range(0, BattlePathHelper.LevelsOf(gameManager.StageId)), static (row, level) => row.Show(level));
    }

    /// <summary>To the first reward that waits, or else to the player's level; the row before stays in view.</summary>
    void ScrollToNext()
    {
        int level = Instance.Waiting.Select(static reward => reward.Level).FirstOrDefault(Level);
        // How far the list can move. If Layouts.Gap were 20, the pitch would be 151, and 30 rows
        // would give 30 * 151 + 20 - 640 = 3910. A list shorter than its window gives 0.
        float furthest = Math.Max(0, (rows.Shown.Count() * RowPitch) + Layouts.Gap - ListHeight);
        // One row less than the target keeps the row before it in view. With that pitch level 5
        // gives 604, and level 0 gives -151, which is raised to 0.
        list.Get<UiRect>()!.AnchoredPosition = new Vector2(0, Math.Clamp((level - 1) * RowPitch, 0, furthest));
    }

    void OpenForVideo(EBattlePathType track)
    {
        // Every reward of the top track waits for the one beside it: by itself it would give nothing for the video.
        if (!IsUnlocked(track - 1))
        {
            MyTipManager.ShowTip(ManagerFirst);
            return;
        }

        // Noted before the video, so that the unlock goes to the restaurant for which it was
        // watched.
        int stageId = gameManager.StageId;
        AD.OpenVideo(AD.AdNames.buff_mfzs, () =>
        {
            gameManager.CompleteRewardAd();
            Unlock(track, stageId);
            soundManager.PlayFX(SoundId.Upgrade);
            Refresh();
            ScrollToNext();
        });
    }

    void Take(BattlePathCell cell)
    {
        // Claim changes the save but not the cell, so after a refusal cell.State is still what the
        // player saw, and it picks the message.
        if (Instance.Claim(cell.Level, cell.Track))
        {
            // Before Celebrate, so that the tick it pops up is already active.
            Refresh();
            cell.Celebrate();
            TutorialManager.Play(ETutorialType.BattlePath, 2);
        }
        else if (cell.State == EClaimState.Behind)
        {
            MyTipManager.ShowTip(ManagerFirst);
        }
        else
        {
            // Claimed cards can't be pressed and Behind is handled above. The level is told
            // counting from 1, as on the star.
            SimpleToastMessage.Show(cell.State == EClaimState.Locked ? LocaleKey.PASS_LOCKED.Locale() : LocaleKey.PASS_AHEAD.Locale(cell.Level + 1));
        }
    }
}
