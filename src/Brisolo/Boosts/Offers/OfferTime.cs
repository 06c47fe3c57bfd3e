namespace Brisolo;

/// <summary>Nothing is offered to somebody who is still learning how a restaurant works.</summary>
static class OfferTime
{
    const int GoalsBeforeGifts = 2;         // of the first row, in later restaurants

    internal static Wait UntilStageStands { get; } = Wait.Until(static () => StageStands);

    internal static Wait UntilPlayerIsReady { get; } = Wait.Until(static () => IsPlayerReady);

    internal static Wait UntilGiftsMayLie { get; } =
        Wait.Until(static () => IsPlayerReady && (gameManager.StageId == 0 || gameManager.StageFlowIndex is [>= GoalsBeforeGifts, ..]));

    static bool StageStands => gameManager is { isLoading: false, StageChangeWait: false };

    static bool IsPlayerReady => StageStands
        && (gameManager.StageId > 0 ? gameManager.CurInstanceData is { HasSold: true } : GuideManager.Instance?.GuideIndex > GuideIndex.Open_UpgradeOffice);
}
