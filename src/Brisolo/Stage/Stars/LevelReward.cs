namespace Brisolo;

/// <summary>One of the things that open with a star level.</summary>
/// <param name="Icon">Its picture, whose number also finds its text.</param>
/// <param name="Give">
/// Gives it, told whether it was given before and only comes back with the restaurant. Answers with what the camera is
/// to look at, if there is anything to see.
/// </param>
sealed record LevelReward(LevelUpRewardId Icon, Func<bool, SceneObject?>? Give = null)
{
    public static LevelReward Plain(LevelUpRewardId icon, Action<bool> give) => new(icon, isLoadReward =>
    {
        give(isLoadReward);
        return null;
    });

    /// <summary>Something that lasts a while, and does not come back.</summary>
    public static LevelReward Once(LevelUpRewardId icon, Action give) => Plain(icon, isLoadReward =>
    {
        if (!isLoadReward)
            give();
    });
}
