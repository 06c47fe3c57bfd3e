using Common;

namespace Brisolo;

/// <summary>Effects, camera and guide after a build or an upgrade.</summary>
public abstract partial class PaidArea
{
    bool hasTaught;

    /// <summary>Plays the build effects, sends the camera there and shows the next guide step.</summary>
    protected void Celebrate(SceneObject place, Animator? appearance)
    {
        gameManager.CurStage.StartRoutine(ShutIn.FreePlayer());
        Cheer(place, appearance);
        Visit(place);
        ShowNextGuide();
    }

    /// <summary>Sound, particles and the appear animation; then progress and star levels are brought up to date.</summary>
    protected static void Cheer(SceneObject place, Animator? appearance)
    {
        soundManager.PlayFX(SoundId.BuildComplete);
        Helper.CreateAnimation(appearance, isCreate: true);
        Helper.ParticlePlay(ParticleType.BuildEffect, place.Position);
        gameManager.StageProgressCheck();
        StarLevelHelper.AcquireExp(0, gameManager.CurStage.Player.Object.Position);
    }

    /// <summary>Shows the next guide step, if this pad finished one.</summary>
    protected void ShowNextGuide()
    {
        if (hasTaught)
            gameManager.GuideActiveEvent?.Invoke(true);
        hasTaught = false;
    }

    void FinishGuideStep() => hasTaught = Array.Exists(Rules.Guide, static step => GuideManager.Finish(step, showNext: false));

    /// <summary>Sends the camera there; the player cannot move until it is back.</summary>
    protected static void Visit(SceneObject place)
    {
        if (followCamera is not { IsFollowingMode: true } camera)
            return;
        camera.following = false;
        camera.Focus(place);
    }
}
