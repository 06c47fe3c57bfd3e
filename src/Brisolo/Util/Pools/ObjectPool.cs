namespace Brisolo;

/// <summary>
/// All things of one kind: those that somebody uses, and those that wait for their turn, switched off. A thing comes
/// out as if it were new, however it was turned or shrunk before.
/// </summary>
sealed class ObjectPool(PoolKind kind, SceneObject idleParent)
{
    const int LargestStep = 16;

    readonly List<SceneObject> list = [];
    readonly HashSet<SceneObject> usedList = [];
    readonly PoolTemplate? prefab = PoolTemplate.Of(kind);
    Vector3 firstScale = Vector3.One;
    Quaternion firstRotation = Quaternion.Identity;

    internal int UsedCount => usedList.Count;

    /// <summary>Makes things ahead, so that none has to be built while the player watches.</summary>
    internal void Prepare(bool hasMuchMemory)
    {
        if (list.Count > 0 || prefab == null)
            return;
        int wanted = hasMuchMemory ? prefab.InitCount : 1;
        while (list.Count + usedList.Count < wanted)
            list.Add(Make());
    }

    internal SceneObject Pop()
    {
        SceneObject thing = TakeIdle() ?? Grow();
        thing.LocalScale = firstScale;
        thing.LocalRotation = firstRotation;
        thing.Get<PackageItem>()?.Renew();
        usedList.Add(thing);
        return thing;
    }

    /// <summary>A thing that is not from this pool, or is back already, is only switched off.</summary>
    internal void Push(SceneObject thing)
    {
        PutAway(thing);
        if (usedList.Remove(thing))
            list.Add(thing);
    }

    internal void Forget(SceneObject thing) => usedList.Remove(thing);

    internal void PushAll()
    {
        foreach (SceneObject thing in usedList.ToArray())
            Push(thing);
    }

    SceneObject? TakeIdle()
    {
        while (list.Count > 0)
        {
            SceneObject last = list[^1];
            list.RemoveAt(list.Count - 1);
            if (last.Exists())
                return last;
        }

        return null;
    }

    // In steps, as a list does: a restaurant that slowly fills up would otherwise build something every few seconds.
    SceneObject Grow()
    {
        for (int more = Math.Min(usedList.Count / 4, LargestStep); more > 0; more--)
            list.Add(Make());
        return Make();
    }

    void PutAway(SceneObject thing)
    {
        if (!thing.Exists())
            return;
        thing.Get<PackageItem>()?.Unpack();
        thing.Active = false;
        thing.SetParent(idleParent, keepWorldPose: false);
    }

    // Built out of the scene: nothing on it wakes before it is first taken.
    SceneObject Make()
    {
        var workshop = new SceneObject("Workshop", idleParent, active: false);
        // A kind without a template is logged once, and gets empty objects so that the game goes on.
        SceneObject made = prefab?.Build(workshop) ?? new SceneObject(kind.ToString(), workshop);
        made.Active = false;
        made.SetParent(idleParent, keepWorldPose: false);
        workshop.Destroy();
        (firstScale, firstRotation) = (made.LocalScale, made.LocalRotation);
        return made;
    }
}
