namespace Game.Tutorial;

/// <summary>Ties the <see cref="TutorialManager"/> to the life of a game.</summary>
sealed class TutorialsFeature : IFeature
{
    static void IFeature.Reset() => TutorialManager.Reset();

    void IFeature.LeaveStage() => TutorialManager.AbandonAll();
}
