using Common;

namespace Brisolo;

/// <summary>
/// What must hold before the lucky draw opens: its switch, the country, the version. Only <see cref="RunAll"/> asks;
/// whoever wants to open it waits for those answers.
/// </summary>
static class RealEventGates
{
    static readonly Gate[] InOrder =
    [
        new(RealEventManager.CheckEnableRealEvent, static () => RealEventManager.IsCheckEnableRealEvent, static () => RealEventManager.EnableRealEvent),
        new(WebRequest.RequestCurrentCountry, static () => WebRequest.IsCheckCountryType, static () => WebRequest.CountryCode == ECountryType.US),
        new(RealEventManager.CheckMinVersion, static () => RealEventManager.IsCheckNeedUpdate, static () => !RealEventManager.IsNeedUpdate),
    ];

    internal static async Steps RunAll()
    {
        foreach (Gate gate in InOrder)
        {
            await gate.Ask();
            if (!gate.IsPassed())
                return;
        }

        await RealEventManager.Init();
        await RealEventManager.CheckNetwork();
    }

    internal static async Steps OpenIfPassed(Func<Steps> open)
    {
        foreach (Gate gate in InOrder)
        {
            await Wait.Until(gate.IsAnswered);
            if (!gate.IsPassed())
                return;
        }

        gameManager.StartRoutine(open());
    }

    sealed record Gate(Func<Steps> Ask, Func<bool> IsAnswered, Func<bool> IsPassed);
}
