namespace Brisolo;

/// <summary>Nothing is offered to somebody who is still learning how a restaurant works.</summary>
static class OfferTime
{
    const int GoalsBeforeGifts = 2;         // of the first row, in later restaurants

    internal static Wait UntilStageStands { get; } = Wait.Until(static () => StageStands);

    internal static Wait UntilPlayerIsReady { get; } = Wait.Until(static () => IsPlayerReady);

    internal static Wait UntilGiftsMayLie { get; } =
        Wait.Until(static () => IsPlayerReady && (Game.StageId == 0 || Game.StageFlowIndex is [>= GoalsBeforeGifts, ..]));

    static GameManager Game => Singletons.gameManager;

    static bool StageStands => Game is { isLoading: false, StageChangeWait: false };

    static bool IsPlayerReady => StageStands && (Game.StageId > 0 || GuideManager.Instance?.GuideIndex > GuideIndex.Open_UpgradeOffice);
}
