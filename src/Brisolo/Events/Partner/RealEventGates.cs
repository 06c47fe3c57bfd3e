using System.Collections;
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

    internal static IEnumerator RunAll()
    {
        foreach (Gate gate in InOrder)
        {
            yield return gate.Ask();
            if (!gate.IsPassed())
                yield break;
        }

        yield return RealEventManager.Service?.Init();
        yield return RealEventManager.Service?.CheckNetwork();
    }

    internal static IEnumerator OpenIfPassed(Func<IRealEventService, IEnumerator> open)
    {
        foreach (Gate gate in InOrder)
        {
            yield return Wait.Until(gate.IsAnswered);
            if (!gate.IsPassed())
                yield break;
        }

        if (RealEventManager.Service is { } service)
            Singletons.gameManager.StartRoutine(open(service));
    }

    sealed record Gate(Func<IEnumerator> Ask, Func<bool> IsAnswered, Func<bool> IsPassed);
}
