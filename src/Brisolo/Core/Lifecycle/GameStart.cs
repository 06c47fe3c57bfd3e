using Vantrel.Core;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The end of the start: nobody acts in the restaurant before everything stands.</summary>
public sealed class GameStart : IFeature
{
    const float SettlingSeconds = 0.5f;
    const float LongestWaitForTables = 30;      // seconds; then the game goes on with what it has

    /// <summary>True from the start until the restaurant is open, and again while another one is being set up.</summary>
    public bool IsLoading { get; set; } = true;

    /// <summary>The start has settled: from now on things may open by themselves.</summary>
    public bool IsEndRestore { get; private set; }

    Steps IFeature.Run() => LoadingCheck();

    async Steps LoadingCheck()
    {
        while (!Loader.IsDone)
            await Wait.NextFrame;
        for (float left = LongestWaitForTables; left > 0 && !DataBase.Initialized; left -= Clock.Delta)
            await Wait.NextFrame;
        await Yielders.WaitForSeconds(SettlingSeconds);

        IsLoading = false;
        GameFeatures.Live.OpenStage();
        await Wait.NextFrame;
        await Wait.EndOfFrame;
        IsEndRestore = true;
        GameFeatures.Live.AfterStart();
    }
}
