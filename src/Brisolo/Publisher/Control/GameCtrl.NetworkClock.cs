using Zt;

namespace Rv;

/// <summary>The time as a server tells it, which the player can't move. Any answer from the web sets it, once.</summary>
public sealed partial class GameCtrl
{
    const float DATE_DETECT_TIMEOUT = 5;    // seconds
    const float SecondsBetweenTries = 6;

    DateTime datetimeStart;
    bool hasStartDetectDateTime;
    bool hasDetectDateTime;

    /// <summary>Who is asked. The game as it ships asks nobody, and this name belongs to nobody.</summary>
    public string DateHost { get; set; } = "time.invalid";

    static TimeSpan SinceStart => TimeSpan.FromSeconds(Clock.RealNow);

    /// <summary>False until a server has told the time.</summary>
    public static bool TryGetTimeNow(out DateTime now)
    {
        now = inst.hasDetectDateTime ? inst.datetimeStart + SinceStart : inst.datetimeStart;
        return inst.hasDetectDateTime;
    }

    public static bool TryGetTimeToday(out DateTime today)
    {
        bool isKnown = TryGetTimeNow(out DateTime now);
        today = now.Date;
        return isKnown;
    }

    /// <summary>The device's own time until a server has told a better one.</summary>
    public static DateTime GetTimeNow() => TryGetTimeNow(out DateTime now) ? now : Calendar.LocalNow;

    public static DateTime GetTimeToday() => GetTimeNow().Date;

    public void GetDateTimeFromNet()
    {
        if (hasStartDetectDateTime || hasDetectDateTime)
            return;
        hasStartDetectDateTime = true;
        datetimeStart = Calendar.LocalNow - SinceStart;
        StartRoutine(DetectDateTime($"https://{DateHost}/getTime"));
    }

    async Steps DetectDateTime(string url)
    {
        while (!hasDetectDateTime)
        {
            if (WebRequest.IsInternetReachable)
                StartRoutine(AskForDateTime(url));
            await (WebRequest.IsInternetReachable ? Wait.RealSeconds(SecondsBetweenTries) : Wait.NextFrame);
        }
    }

    async Steps AskForDateTime(string url)
    {
        Log.Info("getting datetime from url : " + url);
        var request = WebRequest.Get(url, TimeSpan.FromSeconds(DATE_DETECT_TIMEOUT));
        await Wait.Until(() => request.IsDone);
        if (request.Error == null)
            onWebResponse(request);
        else
            Log.Warning($"get datetime failed from url : {url} {request.Error}");
    }

    void onWebResponse(WebRequest request)
    {
        if (!hasDetectDateTime && request.Date is { } date)
            (datetimeStart, hasDetectDateTime) = (date.LocalDateTime - SinceStart, true);
    }
}
