using Brisolo.Scripting;
using Brisolo.Tests.Play;
using Brisolo.Tests.Save;
using Game.Tutorial;
using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Tutorials;

/// <summary>Builds up the first restaurant for nothing, while a newcomer follows the hand and leaves the game now and then.</summary>
public sealed class OnceTests : IDisposable
{
    const int Pads = 72;                    // all of the restaurant: the last lesson is that of the dressing room
    const int PadsInSession = 8;
    const float SecondsForPad = 8;          // any faster, and he is never free for the ride

    readonly SaveFolder folder = new();

    static GameManager Game => Singletons.gameManager;

    /// <summary>The lesson that runs, or the window with a first gift.</summary>
    static string? Shown => TutorialManager.Playing?.ToString()
        ?? Singletons.uiManager.Windows.Shown.FirstOrDefault(static window => window is JewelGuideView or FreeRideView)?.Object.Name;

    static PaidArea? NextPad => PaidArea.OnOffer().FirstOrDefault() ?? Game.ZoneExpandStageArea[0].Find(static pad => pad is { IsLive: true, IsExpand: false });

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Every_lesson_and_every_first_gift_comes_once_however_often_the_player_leaves()
    {
        List<string> seen = [];
        Begin(folder.Path);
        for (int built = 1; built <= Pads; built++)
        {
            NextPad?.CreateForCheat();
            seen.AddRange(Play());
            if (built % PadsInSession > 0)
                continue;
            folder.KillAndStart();
            RunUntil(static () => !Game.isLoading, seconds: 10);
            if (Game.SkinRoomArea is { skinRoom: { IsLive: true } mat })
                StandAt(mat);
        }

        // Nobody is drawn in the game as it ships.
        IEnumerable<string> lessons = Enum.GetNames<ETutorialType>().Except([nameof(ETutorialType.Draw)]);
        Assert.Equal(lessons.Concat([nameof(JewelGuideView), nameof(FreeRideView)]).Order(), seen.Order());
    }

    /// <summary>Follows the hand for a while, and gives what has come and gone.</summary>
    static List<string> Play()
    {
        List<string> seen = [];
        PlainPlayer newcomer = Players.Newcomer();
        string? last = Shown;
        for (double end = Clock.Now + SecondsForPad; Clock.Now < end || last != null;)
        {
            newcomer.PlayFrame();

            // The free ride is offered until he answers.
            if (last != null && last != Shown && !(last == nameof(FreeRideView) && Game.Segway.IsTrialFree))
                seen.Add(last);
            last = Shown;
        }

        newcomer.Stop();
        return seen;
    }
}
