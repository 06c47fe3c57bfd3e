/*
 * Breaks play off 24 times, by quitting or without it, and enters again from the same folder.
 * After each entry the game saves at once, and the text must equal the save it came from. Then
 * play goes on second by second until the guide reaches the office or an hour is used up.
 */
using Brisolo.Scripting;
using Brisolo.Tests.Save;

namespace Brisolo.Tests.Play;

public sealed class RestlessDayTests : IDisposable
{
    const int Endings = 24;
    const int LongestVisit = 45;        // seconds
    const float Hour = 3600;

    readonly SaveFolder folder = new();
    float played;

    static GameManager Game => Singletons.gameManager;

    public void Dispose() => folder.Dispose();

    /// <summary>Every other time the game is killed: then it goes on from its last save.</summary>
    [Fact]
    public void Whoever_leaves_every_minute_finds_all_he_had_and_still_gets_on()
    {
        var luck = new Random(5);
        Restaurant.Begin(folder.Path);
        for (int ending = 0; ending < Endings; ending++)
        {
            // Whole seconds from 0 to 44 plus a fraction, so a visit stays below 45.
            Play(luck.Next(LongestVisit) + luck.NextSingle());
            if (ending % 2 == 0)
                GameLoop.Quit();
            string saved = LastSave.Read();

            Restaurant.Enter(folder.Path);
            // Saved before the wait for loading, so that further play does not blur the
            // comparison.
            Game.SaveInstanceData();
            Assert.Equal(saved, LastSave.Read());
            Restaurant.RunUntil(() => !Game.isLoading, seconds: 10);
        }

        while (GuideManager.Instance!.GuideIndex < GuideIndex.Open_HROffice && played < Hour)
            Play(seconds: 1);
        Assert.True(GuideManager.Instance.GuideIndex >= GuideIndex.Open_HROffice);
    }

    void Play(float seconds)
    {
        PlainPlayer newcomer = Players.Newcomer();
        for (float passed = 0; passed < seconds; passed += Clock.FrameSeconds)
            newcomer.PlayFrame();
        // Visits count too, so they shorten what is left of the hour.
        played += seconds;
    }
}
