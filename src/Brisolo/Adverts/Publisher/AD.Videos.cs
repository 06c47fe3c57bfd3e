using Zt;

namespace Rv;

/// <summary>Videos that players may watch for a reward.</summary>
public static partial class AD
{
    /// <summary>
    /// Real seconds after a video was asked for in which no other is: a double click is one request. One that was not
    /// watched to its end may be asked for again as soon as the player has seen so.
    /// </summary>
    public const float ClickGapSeconds = 3;

    static double nextRequestAt;
    static int videosAsked;
    static int videosAnswered;

    public static bool isVideoShowing => videosAnswered < videosAsked;

    /// <summary>What the last video earned, for a thousand views.</summary>
    public static int ecpm { get; private set; }

    /// <param name="asker">Is named in the log when the name is missing.</param>
    /// <param name="isForUI">A button is about to show it: listeners hear that it is ready.</param>
    public static bool IsVideoReady(string? adName, SceneObject? asker = null, bool isForUI = true)
    {
        if (string.IsNullOrEmpty(adName))
        {
            Log.Error("=======s广告位，为空" + asker?.Name);
            return false;
        }

        bool isReady = GameTest.isSkipVideoAd || ADManager.Instance?.IsAdReady(adName) == true;
        if (isReady && isForUI)
            eventVideReady.Tell(adName);
        return isReady;
    }

    /// <summary>
    /// Shows a video. Rewards belong in <paramref name="onPlayed"/>. A request that is refused (no name, not ready, too
    /// soon after the last) gets none of the first four callbacks.
    /// </summary>
    /// <param name="onEnded">Comes last and always, also for a refusal: the place to undo whatever was locked for the video.</param>
    public static void OpenVideo(
        string? adName, Action? onPlayed, Action? onFailed = null, Action? onNotReady = null, Action? onCompleted = null, Action? onEnded = null)
    {
        if (Accept(adName))
            OpenVideo(adName!, _ => onPlayed?.Invoke(), onFailed, onNotReady, onCompleted, onEnded);
        else
            onEnded?.Invoke();
    }

    /// <summary>The same without any checks. <paramref name="onPlayed"/> is told whether the video may be played again.</summary>
    public static void OpenVideo(string adName, Action<bool> onPlayed, Action? onFailed, Action? onNotReady, Action? onCompleted, Action? onEnded = null)
    {
        ecpm = 0;
        TaskManager.inst.StartRoutine(Play(adName, (result, details) =>
        {
            try
            {
                if (result == ADResult.Success)
                    ecpm = details?.GetEcpm() ?? 0;
                Tell(result, details, onPlayed, onFailed, onNotReady);
                if (result != ADResult.NotReady)
                    (result == ADResult.Success ? eventVideoPlayed : eventVideoFailed).Tell(adName);
                onCompleted?.Invoke();
            }
            finally
            {
                onEnded?.Invoke();
            }
        }));
    }

    static bool Accept(string? adName)
    {
        if (string.IsNullOrEmpty(adName))
        {
            Log.Error("广告名，为空");
        }
        else if (!IsVideoReady(adName))
        {
            MyTipManager.ShowTip("AD NOT READY");
        }
        else if (Clock.RealNow < nextRequestAt)
        {
            Log.Trace("广告点击太频繁了");
        }
        else
        {
            nextRequestAt = Clock.RealNow + ClickGapSeconds;
            return true;
        }

        return false;
    }

    // Requests take turns. The SDK answers by name, so two that were open at once would both be paid for one video.
    static async Steps Play(string adName, ADCallback report)
    {
        int turn = videosAsked++;
        while (videosAnswered < turn)
            await Wait.NextFrame;

        (ADResult Result, ADParam? Details)? answer = null;
        if (GameTest.isSkipVideoAd)
            answer = (ADResult.Success, new ADParam { adName = adName, ecpm = 1, adResult = 0, isPlayAgain = GameTest.debugPlayAgain ? 0 : 1 });
        else
            ADManager.Instance?.OpenAd(adName, (result, details) => answer = (result, details));
        await Wait.Until(() => answer != null);

        videosAnswered++;
        if (answer!.Value.Result != ADResult.Success)
            nextRequestAt = Math.Min(nextRequestAt, Clock.RealNow + Buttons.DoubleClickSeconds);
        Log.Info($"=========> AD Video [{adName}] open result = {answer.Value.Result}");
        report(answer.Value.Result, answer.Value.Details);
    }

    static void ResetVideos() => (nextRequestAt, videosAsked, videosAnswered, ecpm) = (0, 0, 0, 0);
}
