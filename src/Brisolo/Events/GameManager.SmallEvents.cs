using Brisolo.Roulette;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Forwards: the partner's lucky draw, and the shortcuts of the small events.</summary>
public sealed partial class GameManager
{
    const int FullBurgerSales = 500;

    public Steps CheckEnableRealEvent() => RealEventGates.RunAll();

    public Steps OpenRealEvent() => CheckActiveRealEvent();

    public Steps CheckActiveRealEvent() => RealEventGates.OpenIfPassed(RealEventManager.OpenAtAppOpen);

    public Steps CheckFirstOpenRealEvent() => RealEventGates.OpenIfPassed(static () => RealEventManager.Open(isCheckInit: true));

    public void ResetRoulette_Cheat() => RouletteManager.Instance.SetCurRouletteNormal();

    /// <summary>Counts one of each kind for the rolling quest.</summary>
    public void RollingQuestCheat() => Cheats.CountQuests();

    public Routine CheatCheckCountry() => StartRoutine(Common.WebRequest.RequestCurrentCountry());

    public void CheatFullBurger() => RealEventQuestTrigger.EventOccurred(ERealEventQuestConditionType.RE_QCN_SELL_1, FullBurgerSales);
}
