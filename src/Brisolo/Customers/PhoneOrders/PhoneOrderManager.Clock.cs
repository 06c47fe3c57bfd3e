namespace Brisolo;

/// <summary>One clock runs at a time: until the next customer is asked for, or until his order ends.</summary>
public sealed partial class PhoneOrderManager
{
    internal const int COUNT_DOWN_TIME = 300;       // seconds
    const int DURATION = 300;                       // the first second is taken off at once

    /// <summary>Counts <see cref="Timer"/> down, for the next customer or for the order.</summary>
    Routine? counting;

    /// <summary>Seconds until the next customer is asked for, or until the order ends.</summary>
    public int Timer { get; set; }

    void Run(Steps routine)
    {
        StopRoutine(counting);
        counting = StartRoutine(routine);
    }

    async Steps ICountDown()
    {
        for (Timer = COUNT_DOWN_TIME - Memory.SecondsWaited; Timer > 0; Timer--, Memory.SecondsWaited++)
            await Yielders.WaitForSeconds(1);
        Spawn();
    }

    async Steps IDuration()
    {
        for (Timer = DURATION - 1; Timer > 0; Timer--)
        {
            uiManager.RefreshPhoneOrderTimer(Timer);
            await Yielders.WaitForSeconds(1);
        }

        uiManager.RefreshPhoneOrderTimer(0);
        CheckResult();
    }

    void StopCountDown()
    {
        if (!IsExistPhoneOrderAllStage)
            StopRoutine(counting);
    }
}
