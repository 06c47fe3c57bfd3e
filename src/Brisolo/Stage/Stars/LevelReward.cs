namespace Brisolo;

/// <summary>One of the things that open with a star level.</summary>
/// <param name="Icon">Its picture, whose number also finds its text.</param>
/// <param name="Give">
/// Gives it; the argument is true when it is only restored with the stage. Returns what the camera is
/// to look at, if there is anything to see.
/// </param>
sealed record LevelReward(LevelUpRewardId Icon, Func<bool, SceneObject?>? Give = null)
{
    public static LevelReward Plain(LevelUpRewardId icon, Action<bool> give) => new(icon, isLoadReward =>
    {
        give(isLoadReward);
        return null;
    });

    /// <summary>A timed reward: it is given with the level, and not again when the stage is restored.</summary>
    public static LevelReward Once(LevelUpRewardId icon, Action give) => Plain(icon, isLoadReward =>
    {
        if (!isLoadReward)
            give();
    });
}
