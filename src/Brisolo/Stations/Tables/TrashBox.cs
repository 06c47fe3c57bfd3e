using System.Collections;

namespace Brisolo;

/// <summary>Swallows whatever the player carries when he comes by. Once he has begun, everything goes, even if he walks on.</summary>
public sealed class TrashBox : Component
{
    const float GulpSeconds = 0.25f;
    static readonly Vector3 Gulp = new(0.1f, -0.12f, 0.1f);

    /// <summary>Its mouth.</summary>
    public SceneObject ItemParent = null!;

    /// <summary>What one sees of it.</summary>
    public SceneObject Look = null!;

    static Player Player => Singletons.gameManager.CurStage.Player;

    protected override void OnWake() => Object.GetOrAdd<PlayerSpot>().Stay = Begin;

    IEnumerator Begin()
    {
        StartRoutine(Storage());
        yield break;
    }

    IEnumerator Storage()
    {
        GuideManager.Finish(GuideIndex.Throw_EmptyCup, showNext: false);
        if (Player.GetItems.Count > 0)
            Singletons.soundManager.PlayFX(SoundId.Trash);
        var run = new ItemRun(Player.GetItems.Count);
        while (Player.GetItems is [.., var item])
        {
            Taptic.Light();
            Throw(item);
            if (Player.GetItems.Count == 0)
                GuideManager.Finish(GuideIndex.Hire_Cashier);
            while (!run.IsDue())
                yield return null;
        }
    }

    void Throw(Item item)
    {
        Player.RemoveItemReposition(item);
        item.Object.Rotation = Quaternion.Identity;
        item.Parabola(ItemParent.Position, () => Swallow(item));
    }

    void Swallow(Item item)
    {
        item.PutAway();
        Tweens.Kill(Look);
        Look.LocalScale = Vector3.One;
        Look.PunchScale(Gulp, GulpSeconds, swings: 2);
    }
}
