/*
 * Plays at random from a seed until it has made a given number of presses. Run draws one deed
 * after the other by weight. The deeds go through Do, which notes them, carries them out and then
 * checks the error log and the purses. GetFree is both a deed and the final test that a plain
 * player still finds a way back to his cook.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Save;
using Game.Tutorial;

namespace Brisolo.Tests.Play;

/// <summary>
/// Presses whatever a finger can reach, without waiting for anything to settle. In between it walks off, is given things,
/// moves to other restaurants and ends the game. After every deed it looks for errors and debts.
/// </summary>
sealed class Monkey(SaveFolder folder, string[] switches, int seed)
{
    const int DeedsRemembered = 40;
    const float SecondsToGetFree = 120;
    const int MostThingsBuilt = 8;          // at a time
    /// <summary>
    /// Two of the eight are zero, so in a quarter of the draws the next deed follows with no frame
    /// in between.
    /// </summary>
    static readonly int[] FramesAfterPress = [0, 0, 1, 2, 5, 12, 20, 40];

    /// <summary>
    /// The choices in this class draw from here, so an added or dropped draw changes all that
    /// follows under the same seed.
    /// </summary>
    readonly Random luck = new(seed);
    readonly Finger finger = new();
    readonly Queue<string> lastDeeds = [];

    public int Presses { get; private set; }

    /// <summary>The names of all that it has pressed.</summary>
    public SortedSet<string> Pressed { get; } = [];

    /// <summary>The lessons that it has met.</summary>
    public SortedSet<ETutorialType> Lessons { get; } = [];

    static GameManager Game => Singletons.gameManager;

    /// <summary>Each with its share of the luck.</summary>
    (int Share, Action Deed)[] Deeds => field ??=
    [
        (800, PressSomething),
        (30, PressEscape),
        (25, () => Do("wait", () => GameLoop.RunSeconds(4))),
        (25, () => Do("run about", () => Restaurant.PushStick(Between(-1, 1), Between(-1, 1), Between(0, 2)))),
        (25, () => Do("play", () => Play(Between(1, 8)))),
        (25, GetSomething),
        (15, GetFree),
        (10, Build),
        (4, () => Do("be away", () => Calendar.Skip(TimeSpan.FromHours(Between(0, 50))))),
        (3, Restart),
        (3, Move),
    ];

    public void Run(int presses)
    {
        Restaurant.Begin(folder.Path, switches);
        Game.ForgetTutorialsCheat();        // the player of a kept save has seen them all
        Restart();
        // Only PressSomething raises the count; other deeds come on top of it.
        while (Presses < presses)
        {
            int drawn = luck.Next(Deeds.Sum(static deed => deed.Share));
            // Takes shares off the draw until it falls below zero: 810 leaves 10 after the presses
            // and -20 after Esc, so Esc is pressed. The draw is less than the sum of the shares,
            // so a deed is always found.
            Deeds.First(deed => (drawn -= deed.Share) < 0).Deed();
        }

        GetFree();
    }

    void PressSomething()
    {
        // Leaving is a deed of its own.
        if (Controls.Pressable().FindAll(static control => control.Name != "LeaveButton") is not { Count: > 0 } controls)
        {
            Do("find nothing to press", () => Restaurant.RunFrames(10));
            // Do has already noted this deed, so the 21st such entry among the last 40 calls for
            // help.
            if (lastDeeds.Count(static deed => deed.EndsWith("nothing to press", StringComparison.Ordinal)) > DeedsRemembered / 2)
                GetFree();
            return;
        }

        SceneObject control = OneOf(controls);
        // Counted before the press, so a failure report includes the press that caused it.
        Presses++;
        Pressed.Add(control.Name);
        finger.Press(control);
        Do($"press {control.Name}", MoveFinger);
    }

    void PressEscape()
    {
        finger.Press(Key.Escape);
        Do("press Esc", MoveFinger);
    }

    void MoveFinger()
    {
        // Frames run for as long as the finger has more to do; then come 0 to 40 more, by luck.
        while (finger.Move())
            GameLoop.RunFrame();
        Restaurant.RunFrames(OneOf(FramesAfterPress));
    }

    void GetSomething()
    {
        if (Game.isLoading)
            return;
        // PlayMoneyCheat stands here twice and so comes in two draws out of ten.
        Action gift = OneOf<Action>(
        [
            Game.PlayMoneyCheat, Game.PlayMoneyCheat, Game.PlayMoneyClearCheat, Game.JewelCheat, Game.JewelClearCheat, Game.TokenCheat,
            Game.GiftsCheat, Game.TroubleCheat, Singletons.uiManager.OnlineRewardUIOpen, CallTheRider,
        ]);
        Do(gift.Method.Name, gift);

        static void CallTheRider()
        {
            // The rider is called only once the index has passed the last progress of the first
            // flow.
            if (Game.CurStage.StageFlows[0].Progresses.Length <= Game.StageFlowIndex[0])
                Game.PhoneOrderCheat();
        }
    }

    /// <summary>As a player would, one pad after the other: the tutorials are still to come.</summary>
    void Build()
    {
        // Next gives 0 to 7 and the loop counts down through zero, so there are one to eight
        // rounds. A round with no pad on offer builds nothing.
        for (int left = luck.Next(MostThingsBuilt); left >= 0; left--)
        {
            GetFree();
            if (PaidArea.OnOffer().FirstOrDefault() is { } pad)
                Do($"build {pad.Object.Name}", pad.CreateForCheat);
            GameLoop.RunSeconds(1);
        }
    }

    void Restart()
    {
        // Half of the restarts skip Quit, so the game must go on from whatever was saved before.
        bool isKilled = luck.Next(2) == 0;
        Do(isKilled ? "be killed" : "quit", () =>
        {
            DateTime now = Calendar.UtcNow;
            if (!isKilled)
                GameLoop.Quit();
            Restaurant.Enter(folder.Path, switches);
            // Puts the calendar back to the moment noted above if entering has moved it: noted
            // 10:00 and now 08:00, it skips two hours.
            Calendar.Skip(now - Calendar.UtcNow);
        });
    }

    void Move()
    {
        // Drawn before the loading check, so luck moves on even when nobody moves.
        int stageId = OneOf([.. Brisolo.Content.StageLayouts.Ids.Where(static id => id < Game.StageCount)]);
        if (!Game.isLoading)
            Do($"move to {stageId}", () => Game.StageChangeCheat(stageId));
    }

    /// <summary>Whatever it has got itself into, a player who only takes what is free and closes windows gets back to his cook.</summary>
    void GetFree() => Do("get free", static () =>
    {
        var player = new PlainPlayer(Habits.ClearingScreen);
        // PlayUntil asserts that the condition holds in the end, so being stuck for 120 seconds
        // fails the whole run.
        player.PlayUntil(static () => !Game.isLoading && PlainPlayer.MayWalk && !Singletons.transitionManager.isTransitioning && Clock.Scale > 0
            && Singletons.Joystick.IsLive && ByName.Pressable.Contains("SettingButton"), SecondsToGetFree);
    });

    static void Play(float seconds)
    {
        var player = new PlainPlayer(Habits.Plain);
        for (int frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
            player.PlayFrame();
        player.Stop();
    }

    void Do(string what, Action deed)
    {
        // Noted before it is done, so the deed that fails is the last in the report.
        lastDeeds.Enqueue($"{Clock.UnscaledNow:0.00} s: {what}");
        if (lastDeeds.Count > DeedsRemembered)
            lastDeeds.Dequeue();
        try
        {
            deed();
            // Looked at only after the deed: a lesson that begins and ends within one deed is not
            // listed.
            if (TutorialManager.Playing is { } lesson)
                Lessons.Add(lesson);
            // The log is taken once and kept in a variable, so the message shows the same errors
            // that were counted.
            Assert.True(ErrorLog.Take() is var errors && errors.Count == 0, string.Join('\n', errors));
            Assert.All([Game.Money, Game.MaxMainMoney, Game.Jewel, Game.Token], static purse => Assert.True(purse >= 0));
        }
        catch (Exception failure)
        {
            // Failed assertions land here too. They are wrapped with the recent deeds and the open
            // windows, and stay readable as the inner exception.
            string windows = string.Join(", ", Singletons.uiManager.Windows.Shown.Select(static window => window.Object.Name));
            throw new InvalidOperationException(
                $"After {Presses} presses, in restaurant {Game.StageId}, with [{windows}] open and tutorial [{TutorialManager.Playing}]:\n"
                + $"{string.Join('\n', lastDeeds)}",
                failure);
        }
    }

    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and the index then throws.
    /// </summary>
    T OneOf<T>(IReadOnlyList<T> things) => things[luck.Next(things.Count)];

    float Between(float least, float most) => float.Lerp(least, most, luck.NextSingle());
}
