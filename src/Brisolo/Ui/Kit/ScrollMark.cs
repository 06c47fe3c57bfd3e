using Brisolo.Content;

namespace Brisolo;

/// <summary>A thin bar at the edge of a list that shows that there is more, and where in it one is.</summary>
sealed class ScrollMark : Component
{
    const float Width = 7;
    const float Margin = 14;

    ScrollView list = null!;
    Image bar = null!;

    internal static void AddTo(ScrollView list)
    {
        Image bar = list.Object.AddPanel("ScrollMark", "Thread");
        bar.CatchesPresses = false;
        bar.Rect.Pin(Anchor.TopRight);
        bar.Object.Add<ScrollMark>(mark => (mark.list, mark.bar) = (list, bar));
    }

    protected override void OnLateFrame()
    {
        float seen = list.Object.Get<UiRect>()!.Height, all = MathF.Max(seen, list.Content!.Height);
        bar.Color = Inks.SoftInk.WithAlpha(all > seen ? 0.6f : 0);
        if (all <= seen)
            return;
        float way = seen - (2 * Margin), scrolled = Math.Clamp(list.Content.AnchoredPosition.Y, 0, all - seen);
        bar.Rect.Pin(Anchor.TopRight, Width / 2, Margin + (way * scrolled / all)).Sized(Width, way * seen / all);
    }
}
