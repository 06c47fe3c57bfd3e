namespace Hearth;

/// <summary>
/// Keeps rows, grids and fitted boxes in order. It looks at the canvases again when a size or a text in such a box
/// has changed, or the tree of objects; otherwise it costs nothing.
/// </summary>
public static class CanvasLayout
{
    const int MostRounds = 4;    // boxes in boxes settle one after the other

    static int settledTree = -1;
    static bool hasChanged;

    /// <summary>Puts everything in its place now. The canvases do it at the end of each frame.</summary>
    public static void Settle()
    {
        hasChanged |= settledTree != SceneObject.TreeVersion;
        for (int round = 0; hasChanged && round < MostRounds; round++)
        {
            hasChanged = false;
            settledTree = SceneObject.TreeVersion;
            for (int i = 0; i < Canvas.Shown.Count; i++)
                Settle(Canvas.Shown[i].Object);
        }
    }

    /// <summary>The screen has another size, which any box may go by.</summary>
    internal static void SettleAnew()
    {
        hasChanged = true;
        Settle();
    }

    /// <summary>Remembers that an element grew or shrank, if that matters to a box.</summary>
    internal static void NoteChange(SceneObject? element) =>
        hasChanged |= element?.Get<LayoutBox>() != null || element?.Parent?.Get<LayoutBox>() != null;

    static void Settle(SceneObject thing)
    {
        if (!thing.ActiveInHierarchy)
            return;
        thing.Get<UiRect>()?.Settle();

        // Twice: the room that there is goes down to the members, and the room that they need comes back up.
        Arrange(thing);
        for (int i = 0; i < thing.Children.Count; i++)
            Settle(thing.Children[i]);
        Arrange(thing);
    }

    static void Arrange(SceneObject thing)
    {
        // By number: a box that has no rectangle yet gets one while it is arranged.
        for (int i = 0; i < thing.Components.Count; i++)
        {
            if (thing.Components[i] is LayoutBox { Enabled: true } box)
                box.Arrange();
        }
    }
}
