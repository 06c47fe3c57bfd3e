using Brisolo.Content;

namespace Game.Tutorial;

/// <summary>The hand that taps on a button again and again, and the line beside it that says why.</summary>
sealed class TutorialHand
{
    const float Size = 124;
    const float SecondsPerTap = 1;
    const float DownShare = 0.3f;       // of a tap
    const float Lift = 26;
    const float RoomAtRight = 76;       // from the fingertip: at the edge of the screen the hand would be cut off
    const float LineWidth = 520;
    const float Gap = 30;
    const float Margin = 20;

    static readonly Vector2 FromFingertip = new Vector2(0.094f, 0.4f) * Size;    // to the middle of the picture
    static readonly Vector2 FromCorner = new(34, 34);                             // at the bottom right, so that its words stay readable

    readonly Picture? hovering = Pictures.Get("IconHand");
    readonly Picture? pressing = Pictures.Get("IconHandPressed");
    readonly Image hand;
    readonly UiRect balloon;
    readonly Label line;

    internal TutorialHand(SceneObject overlay)
    {
        SceneObject layer = overlay.AddBox("Pointing").Stretch().Object;
        layer.Add<SortingOverride>().Order = TutorialManager.SORTING_ORDER + 2;
        layer.Add<CanvasGroup>().BlocksPresses = false;
        balloon = layer.AddCard("Line", "BalloonYellow").Get<UiRect>()!.Pin(Anchor.TopLeft).Sized(LineWidth, 0);
        line = balloon.Object.AddParagraph("Text", "", TextSizes.Heading);
        hand = layer.AddPicture("Hand", "IconHand", Size);
        hand.Rect.Pin(Anchor.TopLeft);
    }

    internal void Say(string text) => line.Text = text;

    /// <summary>Both as on the screen. The line keeps clear of the whole control, and of the hand.</summary>
    internal void PointAt(Rect button, Rect control, float gapAbove)
    {
        float tap = (float)(Clock.UnscaledNow % SecondsPerTap / SecondsPerTap);
        float lifted = tap < DownShare ? 0 : MathF.Sin(MathF.PI * (tap - DownShare) / (1 - DownShare));
        Vector2 aim = Vector2.Max(button.Center, button.Max - FromCorner);
        aim.X = MathF.Min(aim.X, Screen.Size.X - RoomAtRight);
        hand.Picture = tap < DownShare ? pressing : hovering;
        Put(hand.Rect, aim + FromFingertip + (new Vector2(0.4f, 1) * Lift * lifted) - new Vector2(Size / 2));

        float above = control.Y - gapAbove - balloon.Height, below = MathF.Max(control.Max.Y, aim.Y + Size) + Gap;
        float x = Math.Clamp(control.Center.X - (LineWidth / 2), Margin, Screen.Size.X - Margin - LineWidth);
        Put(balloon, new Vector2(x, below + balloon.Height + Margin < Screen.Size.Y ? below : above));
    }

    static void Put(UiRect thing, Vector2 topLeft) => thing.AnchoredPosition = topLeft with { Y = -topLeft.Y };
}
