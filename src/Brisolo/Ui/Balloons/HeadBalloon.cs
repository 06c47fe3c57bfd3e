namespace Brisolo;

/// <summary>A balloon that stands ready in the scene, and pops up over the head of whoever needs it.</summary>
public class HeadBalloon
{
    const float PopSeconds = 0.25f;
    const float SizeAtFirst = 0.3f;
    const float IconShare = 0.85f;
    const float TailFromEdge = 30;
    const float TailLift = 6;           // into the round corner

    static readonly Vector3 OverHead = new(0, 1.9f, 0);

    readonly SceneObject place;
    readonly Hover hover;
    readonly UiRect tail;

    public HeadBalloon(SceneObject parent, string name, float width, float height, string? icon = null, bool leansLeft = false)
    {
        place = parent.AddWorldCanvas(name, default);
        hover = place.Add<Hover>();
        Body = place.AddBalloon(width, height);
        (hover.Body, hover.Look) = (Body, place.Add<CanvasGroup>());
        tail = Body.Object.Find("Tail")!.Get<UiRect>()!;
        tail.AnchoredPosition += new Vector2(0, TailLift);
        Lean(leansLeft);
        if (icon != null)
            Body.Object.AddPicture("Icon", icon, IconShare * height);
        place.Active = false;
    }

    public bool IsShown => place.Active;

    protected UiRect Body { get; }

    /// <summary>Pops up over somebody who stands there, or goes along with him.</summary>
    /// <param name="station">What he stands before: the balloon leans the other way, off the food there.</param>
    public void ShowOver(Vector3 person, SceneObject? station = null)
    {
        place.Position = person + OverHead;
        if (station != null)
            Lean(isLeft: place.ToLocal(station.Position).X > 0);
        if (IsShown)
            return;
        place.Active = true;
        Body.Object.PopUp(PopSeconds, SizeAtFirst);
    }

    /// <summary>Whether it hides a place, or comes so near to it on the screen.</summary>
    /// <param name="around">Canvas units.</param>
    public bool Covers(Vector3 point, float around)
    {
        Vector3 own = Body.Object.ToLocal(point);
        return IsShown && Body.LocalRect.Grow(around).Contains(new Vector2(own.X, own.Y));
    }

    public void Hide() => (place.Active, hover.Target) = (false, null);

    /// <summary>Pops up over somebody, and stays over him until it is hidden.</summary>
    protected void Follow(SceneObject person)
    {
        hover.Target = person;
        ShowOver(person.Position);
    }

    void Lean(bool isLeft)
    {
        float aside = ((Body.Size.X / 2) - TailFromEdge) * (isLeft ? -1 : 1);
        Body.AnchoredPosition = Body.AnchoredPosition with { X = aside };
        tail.AnchoredPosition = tail.AnchoredPosition with { X = -aside };
    }

    /// <summary>Half of a balloon that lies behind a purse, white on white, would tell something else: it fades meanwhile.</summary>
    sealed class Hover : Component
    {
        const float FadeSeconds = 0.15f;

        internal SceneObject? Target { get; set; }

        internal UiRect Body { get; set; } = null!;

        internal CanvasGroup Look { get; set; } = null!;

        protected override void OnLateFrame()
        {
            if (Target.Exists())
                Object.Position = Target.Position + OverHead;
            if (Camera.Main is { } camera)
                Look.Alpha = Math.Clamp(Look.Alpha + ((uiManager.Counters.LieOver(ScreenPoints.Around(Body, camera)) ? -Clock.Delta : Clock.Delta) / FadeSeconds), 0, 1);
        }
    }
}
