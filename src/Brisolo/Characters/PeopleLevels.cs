namespace Brisolo;

/// <summary>How good the player and the workers have become: in this restaurant, and everywhere.</summary>
public sealed class PeopleLevels : IFeature
{
    const float StridePerLevel = 0.025f;        // how much faster legs move with each level
    const float RidingStride = 0.3f;            // on wheels they hardly have to
    const float RidingStridePerLevel = 0.01f;

    readonly TotalLevel totalMaxCount = new("MaxCount");
    readonly TotalLevel totalMoveSpeed = new("MoveSpeed");
    readonly TotalLevel totalPriceUp = new("PriceUp");

    public int PlayerMaxCountLevel { get; set; }

    public int PlayerMoveSpeedLevel
    {
        get;
        set
        {
            field = value;
            ShowSpeed();
        }
    }

    public int PlayerPriceUpLevel { get; set; }

    /// <summary>A level that all main restaurants share; each event has one of its own.</summary>
    public int PlayerTotalMaxCountLevel
    {
        get => totalMaxCount.Current;
        set => totalMaxCount.Current = value;
    }

    public int PlayerTotalMoveSpeedLevel
    {
        get => totalMoveSpeed.Current;
        set
        {
            totalMoveSpeed.Current = value;
            ShowSpeed();
        }
    }

    public int PlayerTotalPriceUpLevel
    {
        get => totalPriceUp.Current;
        set => totalPriceUp.Current = value;
    }

    // By zone.
    public int[] ZoneWorkerCount { get; } = new int[2];

    public int[] ZoneWorkerMaxCountLevel { get; } = new int[2];

    public int[] ZoneWorkerMoveSpeedLevel { get; } = new int[2];

    /// <summary>The level that makes the player quick: on events, his total one.</summary>
    int SpeedLevelHere => gameManager.IsEventStage() ? PlayerTotalMoveSpeedLevel : PlayerMoveSpeedLevel;

    /// <summary>An event begins anew: the levels that were bought there are gone.</summary>
    public void ForgetEvent(int stageId)
    {
        foreach (TotalLevel level in (ReadOnlySpan<TotalLevel>)[totalMaxCount, totalMoveSpeed, totalPriceUp])
            level.Forget(stageId);
    }

    /// <summary>Lets the player's legs keep up with his speed.</summary>
    public void SetPlayerMoveSpeedAnimation()
    {
        int level = SpeedLevelHere;
        Boost boost = gameManager.PlayerMoveSpeedBoost.Current;
        bool isRiding = boost is { Level: >= 0, IsWorn: true };
        float stride = StrideOf(isRiding ? level : level + boost.Level + 1, isRiding);
        gameManager.CurStage.Player.ThisAnimator?.SetFloat("MoveSpeed", stride);
    }

    /// <summary>The same for the workers of both zones.</summary>
    public void SetWorkerMoveSpeedAnimation() => gameManager.CurStage.WorkersAtWork.ForEach(static worker => worker.KeepPace());

    /// <summary>How fast somebody's legs move. Who rides hardly moves them.</summary>
    public static float StrideOf(int level, bool isRiding) => isRiding ? RidingStride + (RidingStridePerLevel * level) : 1 + (StridePerLevel * level);

    void ShowSpeed()
    {
        SetPlayerMoveSpeedAnimation();
        gameManager.CurStage.Player.PlaySpeedUp(SpeedLevelHere > 0);
    }
}
