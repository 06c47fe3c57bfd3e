using Brisolo.Content;

namespace Game.Staff;

/// <summary>The copies of somebody that count towards his next level: blue, and green once they are enough.</summary>
sealed class ExpGauge
{
    const float FillSeconds = 0.25f;

    readonly bool hasArrowAlways;
    readonly Slider slider;
    readonly Image arrow;
    readonly Label text;
    Tween filling;

    /// <param name="hasArrowAlways">In the bar's colour. Otherwise an arrow shows only while a level is to be had.</param>
    internal ExpGauge(SceneObject parent, float height, bool hasArrowAlways = false)
    {
        this.hasArrowAlways = hasArrowAlways;
        slider = parent.AddGauge("Exp");
        Object.GetOrAdd<UiRect>().Sized(0, height);
        Object.GetAllInChildren<Image>(includeHidden: true).ForEach(static part => part.CatchesPresses = false);
        text = Object.AddText("Text", "", TextSizes.Small).Rimmed(Inks.Ink);
        arrow = Object.AddPicture("Arrow", "IconArrowUp", 1.3f * height);
        arrow.Rect.Pin(Anchor.Left, -6, 2);
    }

    internal SceneObject Object => slider.Object;

    /// <param name="pointsAgo">How many copies earlier, to show the gauge as it was then.</param>
    internal void Show(StaffInst staff, float pointsAgo = 0)
    {
        filling.Kill();
        Draw(staff, pointsAgo);
    }

    /// <summary>Shows how his last copies were added.</summary>
    internal void Fill(StaffInst staff, int points)
    {
        Show(staff, points);
        filling = Tweens.Float(points, 0, FillSeconds, pointsAgo => Draw(staff, pointsAgo)).For(slider);
        text.Object.PunchScale(new Vector3(0.1f, 0.1f, 0), FillSeconds, swings: 2).Delay(FillSeconds / 2);
    }

    void Draw(StaffInst staff, float pointsAgo)
    {
        bool isTop = staff.NeedExp < 0;
        float exp = MathF.Max(0, staff.Exp - staff.PrevNeedExp - pointsAgo), need = staff.NeedExp - staff.PrevNeedExp;
        bool isFull = isTop || (int)exp >= need;
        slider.Value = isFull ? 1 : exp / need;
        slider.Bar!.Object.Get<Image>()!.Picture = Pictures.Get(isFull ? "BarGreen" : "BarBlue");
        text.Text = isTop ? $"{(int)exp}/Max" : $"{(int)exp}/{(int)need}";
        arrow.Object.Active = hasArrowAlways || (isFull && !isTop);
        arrow.Picture = Pictures.Get(isFull ? "IconArrowUp" : "IconArrowUpBlue");
    }
}
