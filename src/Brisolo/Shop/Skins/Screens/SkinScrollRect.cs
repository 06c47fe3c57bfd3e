namespace Brisolo;

/// <summary>A row of cards that slides sideways and comes to rest with one of them in the middle.</summary>
public sealed class SkinScrollRect : LayoutBox
{
    const float RollingMin = 200;       // canvas units a second; any slower, and it snaps
    const float SecRolling = 0.3f;
    const float Gap = 8;

    ScrollView view = null!;
    UiRect content = null!;
    UiRect lead = null!;
    Tween rolling;
    float step;

    /// <summary>Another card is nearest to the middle.</summary>
    public event Action<int>? Reached;

    public SceneObject Cards => content.Object;

    /// <summary>The room before the first card. It slides with the row.</summary>
    public SceneObject Lead => lead.Object;

    /// <summary>The place of the card that is nearest to the middle.</summary>
    public int Place { get; private set; }

    public static SkinScrollRect AddTo(SceneObject parent, string name, Vector2 cardSize)
    {
        SceneObject window = parent.AddPanel(name, "Well").Rect.Sized(0, 0).Object;
        window.Add<FillsRoom>().Height = true;
        UiRect lead = window.AddBox("Lead").Pin(Anchor.Left);
        UiRect content = window.AddBox("Content").Pin(Anchor.Left);
        content.Object.Add<GridLayout>(row => (row.CellSize, row.Spacing, row.Columns) = (cardSize, new Vector2(Gap), int.MaxValue / 2));
        content.Object.Add<ContentFitter>();
        ScrollView view = window.Add<ScrollView>(list => (list.Content, list.ScrollsAcross, list.ScrollsUpAndDown) = (content, true, false));
        return window.Add<SkinScrollRect>(row => (row.view, row.content, row.lead, row.step) = (view, content, lead, cardSize.X + Gap));
    }

    public void JumpTo(int place)
    {
        rolling.Kill();
        (Place, view.Speed, content.AnchoredPosition) = (place, Vector2.Zero, new Vector2(-place * step, 0));
    }

    public void RollTo(int place)
    {
        rolling.Kill();
        view.Speed = Vector2.Zero;
        rolling = content.TweenAnchoredPositionX(-place * step, SecRolling).Ease(Ease.InOutQuad).Id(Kit.TweenId);
    }

    /// <summary>Leaves room at both ends, so that the first and the last card can stand in the middle too.</summary>
    public override void Arrange()
    {
        GridLayout row = Cards.Get<GridLayout>()!;
        float room = MathF.Floor((Rect.Width - row.CellSize.X) / 2);
        row.Padding = new Padding(room, room, 0, 0);
        lead.Sized(room, row.CellSize.Y);
    }

    protected override void OnLateFrame()
    {
        lead.AnchoredPosition = content.AnchoredPosition;
        float position = -content.AnchoredPosition.X / step;
        int nearest = Math.Clamp((int)(position + 0.5f), 0, Math.Max(0, Cards.Children.Count - 1));
        if (nearest != Place)
            Reached?.Invoke(Place = nearest);

        if (view.IsTouched || MathF.Abs(view.Speed.X) >= RollingMin)
            rolling.Kill();
        else if (rolling.HasEnded && MathF.Abs(position - nearest) * step > 1)
            RollTo(nearest);
    }
}
