namespace Brisolo.Content;

/// <summary>Puts people into the scene, and makes all that they are made of known.</summary>
public static class People
{
    const float GameDetail = 0.6f;       // dozens of people, each the size of a thumb
    const float CloseUpDetail = 1.25f;   // one person who fills the picture
    const string CloseUp = "CloseUp";

    /// <summary>Where a tray or a stack lies on the hands of somebody who carries.</summary>
    public static readonly Vector3 HandsAhead = new(0, 0.8f, 0.4f);

    public static void Define()
    {
        PersonBody.Define();
        Hairs.Define();
        Hats.Define();
        FaceThings.Define();
        Aprons.Define();
    }

    /// <summary>Gives an object the looks and the movements of a person; those who are seen from near get finer meshes.</summary>
    public static Animator Add(SceneObject thing, PersonLook look, bool isCloseUp = false)
    {
        Animator animator = thing.GetOrAdd<Animator>();
        animator.Graph = PersonGraph.Everybody;
        PersonView view = thing.GetOrAdd<PersonView>();
        view.Rig = PersonRig.Rig;
        view.Animator = animator;
        look.Dress(view, isCloseUp);
        return animator;
    }

    internal static Mesh? PartOf(string name, bool isCloseUp) => Models.Get(isCloseUp ? name + CloseUp : name);

    /// <summary>Makes a body or something to wear known, for the game and for close-ups. Few large shapes may be finer than many small ones.</summary>
    internal static void AddPart(string name, Action<Shape> draw, float fineness = 1)
    {
        Models.Add(name, draw, GameDetail * fineness, tipsOver: true);
        Models.Add(name + CloseUp, draw, CloseUpDetail, tipsOver: true);
    }

    /// <summary>Whether a mesh is made to be seen from near: only then are the smallest parts worth their corners.</summary>
    internal static bool IsCloseUp(Shape shape) => shape.Detail >= CloseUpDetail;
}
