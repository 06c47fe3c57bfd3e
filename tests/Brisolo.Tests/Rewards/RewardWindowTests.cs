/*
 * Checks the windows that hand out rewards: their queue, the forced ones that pass it, and the
 * jewel guide. Rewards wait until the screen is free, which the tests prevent with a camera focus
 * or with the cover that reads isBusy. They then run the game loop and look at the topmost window,
 * the purse and the counter. The last test also kills and restarts the game to see what the saves
 * keep.
 */
using Brisolo.Tests.Save;
using Vantrel.Statics;

namespace Brisolo.Tests.Rewards;

public class RewardWindowTests
{
    /// <summary>
    /// While this is true the screen does not count as free, and queued rewards wait.
    /// </summary>
    bool isBusy;

    public RewardWindowTests()
    {
        Restaurant.Open();
        // Added after Open, because the cover belongs to the camera of the game that Open starts.
        Singletons.followCamera.AddCover(() => isBusy);
    }

    static GameManager Game => Singletons.gameManager;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static int[] ShownAmounts => [.. Windows.Top!.Object.GetAllInChildren<RewardCell>().Select(static cell => cell.Value)];

    [Fact]
    public void Two_rewards_queued_while_the_camera_is_busy_appear_in_turn_and_the_cook_stands_still_under_each()
    {
        Singletons.followCamera.Focus(Game.CurStage.Object);
        // The camera must hold the screen before anything is queued, or the first reward might
        // open straight away.
        Restaurant.RunUntil(() => !WindowStack.IsScreenFree);
        RewardPopupManager.GetRewardOpen([ERewardType.Money], [500]);
        RewardPopupManager.GetRewardOpen([ERewardType.Jewel, ERewardType.Unknown, ERewardType.Token], [7, 8, 9]);
        GameLoop.RunSeconds(0.2f);
        Assert.Null(Windows.Top);

        // The Unknown reward of 8 gets no cell, so the second window shows only 7 and 9.
        foreach (int[] amounts in (int[][])[[500], [7, 9]])
        {
            Restaurant.RunUntil(Windows.IsOpen<GetRewardPopup>);
            Assert.False(CookWalks());
            Assert.Equal(amounts, ShownAmounts);
            Windows.PressClose();
        }

        Assert.True(Singletons.uiManager.JewelEffector.IsFlying && Singletons.uiManager.TokenEffector.IsFlying);
        Restaurant.RunUntil(() => Windows.Shown.Count == 0);
        Assert.True(CookWalks());
    }

    [Fact]
    public void The_queue_goes_on_after_everything_was_closed_and_a_forced_reward_does_not_wait_behind_it()
    {
        isBusy = true;
        RewardPopupManager.SkinUnlockOpen(19);
        RewardPopupManager.GetRewardOpen([ERewardType.Money], [500], isForceOpen: true, delay: 2);
        // 1.9 seconds and then at most 0.3 enclose the delay of 2.
        GameLoop.RunSeconds(1.9f);
        Assert.Null(Windows.Top);
        Restaurant.RunUntil(Windows.IsOpen<GetRewardPopup>, seconds: 0.3f);

        Singletons.uiManager.PopupView.AllClose();
        isBusy = false;
        Restaurant.RunUntil(Windows.IsOpen<SkinUnlockPopup>);
        PlayerSkin model = RewardPopupManager.SkinUnlockPopup!.UnlockModel;
        // Skin 19 stands at index 18.
        Assert.Equal((18, "Dance_3"), (model.CurrentIndex, model.Animator!.StateName));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_guide_frees_its_jewels_however_it_is_closed_and_is_whole_when_it_opens_again(bool isEverythingClosed)
    {
        Game.AddJewelNoChangeUI(GameManager.JEWEL_GUIDE_COUNT);
        Window guide = Windows.Open<JewelGuideView>()!;
        GameLoop.RunSeconds(0.5f);
        Vector3 rest = guide.CloseButton.Object.Position;

        Windows.PressClose();
        Assert.Equal(GameManager.JEWEL_GUIDE_COUNT, Game.UnusableJewel);
        if (isEverythingClosed)
            Windows.CloseAll();
        else
            GameLoop.RunSeconds(0.25f);
        // CloseAll frees the jewels and hides the guide at once. After a press on close they are
        // free within a quarter of a second, while the guide is still active.
        Assert.Equal((0, !isEverythingClosed), (Game.UnusableJewel, guide.Object.Active));

        GameLoop.RunSeconds(1.75f);
        Assert.False(guide.Object.Active);
        Windows.Open<JewelGuideView>();
        GameLoop.RunSeconds(0.5f);
        Assert.True(Vector3.Distance(rest, guide.CloseButton.Object.Position) < 1);
    }

    [Fact]
    public void The_guide_comes_again_until_its_button_is_pressed_and_gives_its_jewels_once()
    {
        using var folder = new SaveFolder();
        Restaurant.Begin(folder.Path);
        Game.StartJewelGuide();
        Restaurant.RunFrames(1);
        for (int night = 0; night < 2; night++)
        {
            folder.KillAndStart();
            Restaurant.RunUntil(Windows.IsOpen<JewelGuideView>, seconds: 10);
            // The jewels are in the purse already, but the counter stays at 0 until the button is
            // pressed. A repeated gift would raise the 3.
            Assert.Equal((3, "0"), (Game.Jewel, JewelsShown()));
        }

        Routine trip = Game.StageChangeCheat(1);
        Restaurant.RunUntil(() => trip.IsDone && Windows.IsOpen<JewelGuideView>(), seconds: 20);
        Assert.Equal("0", JewelsShown());

        Windows.PressClose();
        GameLoop.RunSeconds(4);
        Assert.Equal((3, "3"), (Game.Jewel, JewelsShown()));

        folder.KillAndStart();
        // As long as the guide was given to appear above, so its absence means something.
        GameLoop.RunSeconds(10);
        Assert.False(Windows.IsOpen<JewelGuideView>());
    }

    static string JewelsShown() => Singletons.uiManager.Counters.BoxOf(ECurrencyType.Jewel).Object.Find("Count")!.Get<Label>()!.Text;

    /// <summary>
    /// Also moves the game on by half a second, and the cook with it if he may walk.
    /// </summary>
    static bool CookWalks()
    {
        Vector3 before = Restaurant.Cook.Object.Position;
        Restaurant.PushStick(0, 1, 0.5f);
        return before != Restaurant.Cook.Object.Position;
    }
}
