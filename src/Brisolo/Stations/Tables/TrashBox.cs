namespace Brisolo;

/// <summary>Swallows whatever somebody carries. Once the player has begun, everything goes, even if he walks on.</summary>
public sealed class TrashBox : Component
{
    const float GulpSeconds = 0.25f;
    static readonly Vector3 Gulp = new(0.1f, -0.12f, 0.1f);

    Sink mouth = null!;

    /// <summary>Its mouth.</summary>
    public SceneObject ItemParent = null!;

    /// <summary>What one sees of it.</summary>
    public SceneObject Look = null!;

    /// <summary>Any number of people may use one bin at a time: it has no claim.</summary>
    public Steps Swallow(Character carrier, ItemRun run) => Transfer.All(carrier.Hands, mouth, run);

    protected override void OnWake()
    {
        mouth = new Sink(ItemParent, Wobble);
        Object.GetOrAdd<PlayerSpot>().Stay = Begin;
    }

    async Steps Begin()
    {
        await PassingBy.WithLoad();
        StartRoutine(Storage(PlayerSpot.Player));
    }

    async Steps Storage(Player player)
    {
        GuideManager.Finish(GuideIndex.Throw_EmptyCup, showNext: false);
        if (player.GetItems.Count == 0)
            return;
        soundManager.PlayRestaurantFX(SoundId.Trash);
        await Swallow(player, new ItemRun(player.GetItems.Count) { IsHeard = false });
        GuideManager.Finish(GuideIndex.Hire_Cashier);
    }

    void Wobble()
    {
        Tweens.Kill(Look);
        Look.LocalScale = Vector3.One;
        Look.PunchScale(Gulp, GulpSeconds, swings: 2);
    }
}
