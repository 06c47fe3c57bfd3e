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
        float seen = list.Object.Get<UiRect>()!.Height, hidden = list.HiddenHeight, all = seen + hidden;
        bar.Color = Inks.SoftInk.WithAlpha(hidden > 0 ? 0.6f : 0);
        if (hidden == 0)
            return;
        float way = seen - (2 * Margin), scrolled = Math.Clamp(list.Content!.AnchoredPosition.Y, 0, hidden);
        bar.Rect.Pin(Anchor.TopRight, Width / 2, Margin + (way * scrolled / all)).Sized(Width, way * seen / all);
    }
}
