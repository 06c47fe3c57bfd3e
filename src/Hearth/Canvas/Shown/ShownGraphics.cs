using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>
/// All graphics of the canvases, in the order in which they cover one another. Drawing walks the list forwards and
/// presses walk it backwards: what is seen on top is what gets the press.
/// </summary>
public sealed class ShownGraphics
{
    readonly List<ShownGraphic> graphics = [];
    readonly List<Canvas> canvases = [];
    bool needsSorting;

    public ReadOnlySpan<ShownGraphic> All => CollectionsMarshal.AsSpan(graphics);

    /// <summary>Looks at the canvases that cover the screen, or at those that stand in the world.</summary>
    public void Collect(bool inWorld)
    {
        graphics.Clear();
        canvases.Clear();
        needsSorting = false;
        for (int i = 0; i < Canvas.Shown.Count; i++)
        {
            if (Canvas.Shown[i].IsWorldSpace == inWorld && Canvas.Shown[i].IsOutermost)
                canvases.Add(Canvas.Shown[i]);
        }

        if (inWorld)
            canvases.Sort(NearestLast);
        foreach (Canvas canvas in canvases)
            Visit(canvas.Object, new Surroundings(canvas, canvas.Order, 1, null, true));

        if (needsSorting)
            SortByOrder();
    }

    public Graphic? TopmostAt(Vector2 place)
    {
        for (int i = graphics.Count - 1; i >= 0; i--)
        {
            if (graphics[i].CanBeHit && graphics[i].Covers(place))
                return graphics[i].Graphic;
        }

        return null;
    }

    // Of two balloons in the restaurant, the one in front covers the other.
    static int NearestLast(Canvas a, Canvas b)
    {
        Vector3 away = Camera.Main?.Object.Forward ?? default;
        int order = a.Order.CompareTo(b.Order);
        return order != 0 ? order : Vector3.Dot(b.Object.Position, away).CompareTo(Vector3.Dot(a.Object.Position, away));
    }

    void Visit(SceneObject thing, Surroundings around)
    {
        if (!thing.Active)
            return;
        // By number all the way: this runs for everything on the screen in every frame and must not allocate.
        Graphic? graphic = null;
        IReadOnlyList<Component> components = thing.Components;
        for (int i = 0; i < components.Count; i++)
        {
            Component component = components[i];
            if (!component.Enabled)
                continue;
            if (component is Graphic found)
                graphic = found;
            else
                around = around.After(component);
        }

        if (graphic != null && (!around.Canvas.IsWorldSpace || Layers.IsSeen(thing)))
            Add(graphic, around);
        IReadOnlyList<SceneObject> children = thing.Children;
        for (int i = 0; i < children.Count; i++)
            Visit(children[i], around);
    }

    void Add(Graphic graphic, in Surroundings around)
    {
        needsSorting |= graphics.Count > 0 && graphics[^1].Order > around.Order;
        bool canBeHit = graphic.CatchesPresses && around.BlocksPresses;
        graphics.Add(new ShownGraphic(graphic, around.Canvas, around.Order, around.Alpha, around.Clip, canBeHit));
    }

    // A sort that keeps what is equal in its place; nearly everything is in order already.
    void SortByOrder()
    {
        for (int i = 1; i < graphics.Count; i++)
        {
            ShownGraphic moving = graphics[i];
            int at = i;
            for (; at > 0 && graphics[at - 1].Order > moving.Order; at--)
                graphics[at] = graphics[at - 1];
            graphics[at] = moving;
        }
    }

    /// <summary>What the objects further up decide for those below.</summary>
    readonly record struct Surroundings(Canvas Canvas, int Order, float Alpha, Rect? Clip, bool BlocksPresses)
    {
        internal Surroundings After(Component component) => component switch
        {
            CanvasGroup { IgnoresGroupsAbove: true } group => this with { Alpha = group.Alpha, BlocksPresses = group.BlocksPresses },
            CanvasGroup group => this with { Alpha = Alpha * group.Alpha, BlocksPresses = BlocksPresses && group.BlocksPresses },
            SortingOverride lifted => this with { Order = lifted.Order },
            ClipArea area when !Canvas.IsWorldSpace => this with { Clip = Clip is { } outer ? outer.Intersect(AreaOf(area)) : AreaOf(area) },
            _ => this,
        };

        static Rect AreaOf(ClipArea area) => area.Object.Get<UiRect>()?.WorldRect ?? default;
    }
}
