namespace Brisolo;

/// <summary>When one kind of trouble is due in each zone. Only the time counts in which the zone serves.</summary>
public sealed class TroubleTimers(float secondsUntilDue, Func<int, bool> isServing)
{
    const int TroublePercent = 50;          // of the attempts; after one that fails the time starts anew
    const float SecondsPutOff = 60;         // while the other kind of trouble runs

    /// <summary>The seconds counted in each zone.</summary>
    public float[] Timer { get; } = new float[(int)Zone.Total];

    public Trouble? Running { get; internal set; }

    public void MakeDue() => Array.Fill(Timer, secondsUntilDue);

    internal static bool Roll() => Dice.Range(0, 100) < TroublePercent;

    internal void Init(int zone, float offset) => (Timer[zone], Running) = (offset, null);

    /// <summary>One frame passes. A zone that is not open yet only uses up what it lags behind the first.</summary>
    internal void Count(bool isAppearing)
    {
        for (int zone = 0; zone < Timer.Length; zone++)
        {
            if (!isAppearing)
                Timer[zone] = 0;
            else if (Running == null && (isServing(zone) || (Timer[zone] < 0 && isServing(0))))
                Timer[zone] += Clock.Delta;
        }
    }

    internal bool MayTry(int zone, TroubleTimers other)
    {
        if (Running != null || Timer[zone] < secondsUntilDue || gameManager.IsEventStage())
            return false;
        if (other.Running != null)
            Timer[zone] -= SecondsPutOff;
        return other.Running == null;
    }
}
