using Common;

namespace Brisolo;

/// <summary>What follows when something is built or made better.</summary>
public abstract partial class PaidArea
{
    bool hasTaught;

    /// <summary>Lets everybody see what has just been built, and leads the player on.</summary>
    protected void Celebrate(SceneObject place, Animator? appearance)
    {
        Cheer(place, appearance);
        Visit(place);
        ShowNextGuide();
    }

    /// <summary>A warm chord and confetti, while the new thing grows past its size. The restaurant has come further.</summary>
    protected static void Cheer(SceneObject place, Animator? appearance)
    {
        Singletons.soundManager.PlayFX(SoundId.BuildComplete);
        Helper.CreateAnimation(appearance, isCreate: true);
        Helper.ParticlePlay(ParticleType.BuildEffect, place.Position);
        Game.StageProgressCheck();
        StarLevelHelper.AcquireExp(0, Game.CurStage.Player.Object.Position);
    }

    /// <summary>If the player did this because the guide asked for it, he learns what comes next.</summary>
    protected void ShowNextGuide()
    {
        if (hasTaught)
            Game.GuideActiveEvent?.Invoke(true);
        hasTaught = false;
    }

    void FinishGuideStep() => hasTaught = Array.Exists(Rules.Guide, static step => GuideManager.Finish(step, showNext: false));

    /// <summary>Lets the camera look there, and the player wait until it is back.</summary>
    protected static void Visit(SceneObject place)
    {
        if (Singletons.followCamera is not { IsFollowingMode: true } camera)
            return;
        camera.following = false;
        camera.Focus(place);
    }
}
