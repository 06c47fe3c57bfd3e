namespace Brisolo;

/// <summary>What of the restaurant can be seen between the buttons, purses and cards around it.</summary>
static class FreeView
{
    const float Margin = 40;                // canvas pixels at the edge of the screen in which nothing counts as seen
    const float Gap = 10;
    const float SecondsBetweenLooks = 0.2f;

    static readonly List<Rect> Covers = [];
    static double nextLook;

    internal static void Reset() => nextLook = 0;

    /// <summary>Takes in what lies over the restaurant. Buttons come and go rarely, and to ask all of them takes time.</summary>
    internal static void Look()
    {
        if (Clock.Now < nextLook)
            return;
        nextLook = Clock.Now + SecondsBetweenLooks;
        Covers.Clear();
        Collect(uiManager.Places.Edges);
        Collect(uiManager.Places.Purses);
    }

    internal static bool Has(Vector2 place)
    {
        if (!Rect.Between(Vector2.Zero, Screen.Size).Grow(-Margin).Contains(place))
            return false;
        foreach (Rect cover in Covers)
        {
            if (cover.Contains(place))
                return false;
        }

        return true;
    }

    /// <summary>A thing that is drawn hides what is behind it; one that only holds others does not.</summary>
    static void Collect(SceneObject thing)
    {
        if (!thing.Active || thing.Get<GuideArrowUI>() != null || thing.Get<GuideText>() != null)
            return;
        if (thing.Get<Graphic>() is { Enabled: true })
        {
            Covers.Add(thing.Get<UiRect>()!.ScreenRect.Grow(Gap));
            return;
        }

        for (int i = 0; i < thing.Children.Count; i++)
            Collect(thing.Children[i]);
    }
}
