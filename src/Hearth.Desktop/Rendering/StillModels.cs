namespace Hearth.Desktop;

/// <summary>
/// Merges the models that never move, neighbourhood by neighbourhood: a room full of furniture becomes a few draws.
/// One that does change, say while it pops up, is drawn by itself until it has settled.
/// </summary>
sealed class StillModels : IDisposable
{
    const float GroupWidth = 8;          // metres
    const double SecondsToSettle = 0.3;

    readonly Dictionary<ModelView, StillModel> known = [];
    readonly Dictionary<(int X, int Z, bool CastsShadow), StillGroup> groups = [];
    int frame;
    double lastDrawn = double.MinValue;
    bool isCatchingUp;

    internal Dictionary<(int X, int Z, bool CastsShadow), StillGroup>.ValueCollection Groups => groups.Values;

    /// <summary>Grows whenever any group changes.</summary>
    internal int Version { get; private set; }

    internal void BeginFrame()
    {
        frame++;
        // After a stretch without pictures nobody knows what has moved lately, and the next may be the only one.
        isCatchingUp = Clock.UnscaledNow - lastDrawn >= SecondsToSettle;
        lastDrawn = Clock.UnscaledNow;
    }

    /// <summary>Whether a model is drawn with its group and needs no draw of its own.</summary>
    internal bool Holds(ModelView view)
    {
        if (!view.IsStill || view.Mesh == null || view.Glow > 0 || view.Tint.A < 1)
            return false;
        if (!known.TryGetValue(view, out StillModel? model))
            known[view] = model = new StillModel(view);

        model.SeenInFrame = frame;
        if (model.HasChanged)
        {
            model.Group?.Remove(model);
            model.Remember();
        }

        if (model.Group == null && (isCatchingUp || Clock.UnscaledNow - model.SameSince >= SecondsToSettle))
            GroupOf(model).Add(model);
        return model.Group != null;
    }

    /// <summary>Drops whatever has gone, and merges anew where something changed.</summary>
    internal void EndFrame()
    {
        foreach ((ModelView view, StillModel model) in known)
        {
            if (model.SeenInFrame == frame)
                continue;
            model.Group?.Remove(model);
            known.Remove(view);
        }

        foreach (StillGroup group in groups.Values)
        {
            if (group.BuildIfChanged())
                Version++;
        }
    }

    public void Dispose()
    {
        foreach (StillGroup group in groups.Values)
            group.Dispose();
    }

    StillGroup GroupOf(StillModel model)
    {
        Vector3 center = model.Bounds.Center / GroupWidth;
        bool castsShadow = ShadowMap.Takes(model.View, model.Bounds);
        var key = ((int)MathF.Floor(center.X), (int)MathF.Floor(center.Z), castsShadow);
        if (!groups.TryGetValue(key, out StillGroup? group))
            groups[key] = group = new StillGroup(castsShadow);
        return group;
    }
}
