namespace Hearth.Desktop;

/// <summary>A model that is meant to stay as it is, and how it was when last looked at.</summary>
sealed class StillModel(ModelView view)
{
    Mesh? mesh;
    Color tint;
    bool castsShadow;
    int poseVersion = -1;

    internal ModelView View { get; } = view;

    internal Bounds Bounds { get; private set; }

    /// <summary>The neighbours it is merged with; none until it has settled.</summary>
    internal StillGroup? Group { get; set; }

    internal int SeenInFrame { get; set; }

    internal double SameSince { get; private set; }

    internal bool HasChanged =>
        poseVersion != View.Object.PoseVersion || mesh != View.Mesh || tint != View.Tint || castsShadow != View.CastsShadow;

    internal void Remember()
    {
        (mesh, tint, castsShadow, poseVersion) = (View.Mesh, View.Tint, View.CastsShadow, View.Object.PoseVersion);
        Bounds = mesh!.Bounds.Transformed(View.Object.WorldMatrix);
        SameSince = Clock.UnscaledNow;
    }
}
