namespace Brisolo;

/// <summary>One toilet with its bin. The cook empties the bin from the doorway, and carries the rubbish off like a cup from a table.</summary>
public sealed class RestRoomTrashBox : ServicePoint
{
    public ToiletDoor toiletDoor = null!;

    /// <summary>The puddle, the paper and the full bin.</summary>
    public SceneObject dirtyToilet = null!;

    public override bool NeedsCook => IsUsedUp && Cook.Hands.GoesWith(ItemType.EmptyCup);

    // Whoever comes with his hands full has found the place all the same.
    protected override void OnTriggerEnter(Volume other)
    {
        if (IsUsedUp && PlayerSpot.IsPlayer(other))
            FinishGuide();
    }

    protected override Steps Renew()
    {
        FinishGuide();
        Cook.Hands.CatchNew(ItemType.EmptyCup, fixture.Position);
        new ItemRun(1).Knock();
        SetUseCount(0);
        Common.Helper.ParticlePlay(ParticleType.BuildEffect, fixture.Position);
        return Steps.None;
    }

    protected override void Refresh()
    {
        base.Refresh();
        dirtyToilet.Active = toiletDoor.IsLeftOpen = IsUsedUp;
        ((RestRoom)amenity).ToiletRefresh();
    }

    static void FinishGuide() => GuideManager.Finish(GuideIndex.Clean_Toilet, showNext: false);
}
