namespace Hearth;

/// <summary>The ground people walk on, put together from boxes; one for each stage. It may move and turn, but not change its scale.</summary>
public sealed class NavSurface : Component
{
    readonly List<Ground> grounds = [];
    int planVersion;

    /// <summary>How far the middle of a body keeps from walls and rims. To be set before anybody walks.</summary>
    public float BodyRadius { get; set; } = 0.3f;

    internal FloorPlan Plan { get; } = new();

    /// <summary>Grows whenever the floors change or the whole surface moves.</summary>
    internal int Version => planVersion + Object.PoseVersion;

    /// <summary>
    /// Adds a piece of floor, given in the space of this object; people walk on the top of the box.
    /// Where pieces overlap, the later one counts.
    /// </summary>
    public void AddFloor(Vector3 center, Vector3 size, string area = "Walkable")
    {
        var middle = new Vector2(center.X, center.Z);
        Vector2 half = new Vector2(size.X, size.Z) / 2;
        Plan.Add(new Floor(Border.Snap(middle - half), Border.Snap(middle + half), center.Y + (size.Y / 2), Navigation.AreaBit(area)));
        MarkNewPlan();
    }

    internal Vector2 ToGround(Vector3 world)
    {
        Vector3 local = Object.ToLocal(world);
        return new Vector2(local.X, local.Z);
    }

    /// <summary>The place of the world at which a body stands on that point.</summary>
    internal Vector3 ToWorld(Vector2 point) => Object.ToWorld(new Vector3(point.X, Plan.HeightAt(point), point.Y));

    /// <summary>What can be walked in those areas, as it is now.</summary>
    internal Ground GroundOf(uint areas)
    {
        areas &= Plan.Areas;
        Ground? ground = null;
        foreach (Ground known in grounds)
        {
            if (known.Areas == areas)
                ground = known;
        }

        if (ground == null)
            grounds.Add(ground = new Ground(this, areas));
        ground.Renew();
        return ground;
    }

    internal void MarkChanged(Footprint footprint)
    {
        foreach (Ground ground in grounds)
            ground.MarkChanged(footprint);
    }

    void MarkNewPlan()
    {
        planVersion++;
        grounds.Clear();
        Navigation.MarkChanged();
    }

    protected override void OnEnable() => Navigation.Add(this);

    protected override void OnDisable() => Navigation.Remove(this);
}
