namespace Brisolo.Content;

/// <summary>Puts people into the scene, and makes all that they are made of known.</summary>
public static class People
{
    const float BodyRadius = 0.3f;          // metres

    /// <summary>Where a tray or a stack lies on the hands of somebody who carries.</summary>
    public static readonly Vector3 HandsAhead = new(0, 0.8f, 0.4f);

    public static void Define()
    {
        PersonBody.Define();
        Hairs.Define();
        Hats.Define();
        FaceThings.Define();
        Aprons.Define();
        Costumes.Define();
        Visitors.Define();
        Portraits.Define();
        WorkerBodies.Define();
    }

    /// <summary>Feet that keep to some areas, and a body, for which doors open.</summary>
    internal static NavAgent AddFeet(SceneObject person, uint areas)
    {
        NavAgent agent = person.Add<NavAgent>(feet => feet.AreaMask = areas);
        person.Add<BallVolume>(room => (room.Center, room.Radius, room.IsBody) = (new Vector3(0, BodyRadius, 0), BodyRadius, true));
        return agent;
    }

    /// <summary>Gives an object the looks and the movements of a person; those who are seen from near get finer meshes.</summary>
    public static Animator Add(SceneObject thing, PersonLook look, bool isCloseUp = false)
    {
        Animator animator = thing.GetOrAdd<Animator>();

        // A new graph starts over, and whoever only changes clothes goes on with what he does.
        if (animator.Graph != PersonGraph.Everybody)
            animator.Graph = PersonGraph.Everybody;
        PersonView view = thing.GetOrAdd<PersonView>();
        view.Rig = PersonRig.Rig;
        view.Animator = animator;
        look.Dress(view, isCloseUp);
        return animator;
    }
}
