/*
 * Ties the worker to the station's grade: OnGrade brings him out from EmployGrade on, and OnModel
 * hides him when the slot goes back to unbuilt.
 */
namespace Brisolo;

/// <summary>The place of a station where somebody is hired with one of its upgrades.</summary>
public abstract class StaffedNode : Node
{
    protected abstract StaffedStationData StaffedData { get; }

    protected sealed override StationData Data => StaffedData;

    protected abstract StaffedStation Station { get; }

    protected sealed override SceneObject[] GradeObjects => Station.gradeObjects;

    SceneObject HiredHand => Station.workerObject;

    /// <summary>
    /// With EmployGrade 2, a station at grade 1 shows the hiring pictures.
    /// </summary>
    protected sealed override UpgradeSprite SpritesOfNext() =>
        grade + 1 == StaffedData.EmployGrade ? StaffedData.EmploySprites : StaffedData.UpgradeSprites;

    protected sealed override void OnModel(int shown)
    {
        // An unbuilt slot also passes 0 as shown, so only grade, then -1, tells it apart.
        if (grade < 0)
            HiredHand.Active = false;
    }

    protected sealed override void OnGrade(bool isNew)
    {
        // Once he is visible, later grades stop here and don't repeat the effect.
        if (grade < StaffedData.EmployGrade || HiredHand.Active)
            return;
        HiredHand.Active = true;
        Station.sellBoardAnimator.SetBool("On", true);
        if (isNew)
            Common.Helper.ParticlePlay(ParticleType.UpgradeEffect, HiredHand.Position);
    }
}
