namespace Brisolo;

/// <summary>The ways in which slots differ between the panels, and between the publisher's experiments.</summary>
/// <param name="HasVideoSteps">A step is either for money or for a video. Otherwise each can be had for both.</param>
/// <param name="TakesJewels">Who has jewels is asked for them in place of a video.</param>
/// <param name="HasPoints">The level is a row of points, not a number.</param>
public readonly record struct SlotLayout(bool HasVideoSteps, bool TakesJewels, bool HasPoints)
{
    public static SlotLayout Usual => new(gameManager.ABUpgrade == 1, TakesJewels: true, HasPoints: true);

    public static SlotLayout Total =>
        new(gameManager.ABUpgrade != 0, TakesJewels: gameManager.ABUpgrade == 0 && gameManager.IsEventStage(), HasPoints: false);

    /// <summary>The third step, the fifth and so on.</summary>
    public static bool IsADUpgradeButton(int level) => level > 0 && level % 2 == 0;

    public bool SellsForPrice(int level) => !HasVideoSteps || !IsADUpgradeButton(level);

    public bool SellsForVideo(int level) => !HasVideoSteps || IsADUpgradeButton(level);
}
