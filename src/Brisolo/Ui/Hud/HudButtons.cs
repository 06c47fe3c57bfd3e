using Brisolo.Content;

namespace Brisolo;

/// <summary>The buttons at the edges of the screen: how they look, come in and ask for attention.</summary>
public static class HudButtons
{
    const float Size = 92;
    const float SparkleSize = 3.5f * Size;
    const float SparkleSeconds = 1.6f;
    const float FirstShowSeconds = 0.2f;
    const float ButtonSeconds = 0.5f;
    const float SecondsBeforeBoing = 1;
    const float DELAY_CLOSE_BUTTON_SHOW = 1.5f;

    static readonly Curve _buttonShowCurve = new((0, 0), (0.45f, 1.18f), (0.75f, 0.95f), (1, 1));
    static readonly Curve _buttonBoingCurve = new((0, 1), (0.25f, 1.2f), (0.55f, 0.92f), (0.8f, 1.05f), (1, 1));

    /// <summary>A button for one of the columns of <see cref="HudPlaces"/>.</summary>
    /// <param name="worksOnTour">It also works while the camera is away from the cook.</param>
    public static Button AddHudButton(this SceneObject column, string name, string icon, Action clicked, bool worksOnTour = false)
    {
        Button button = column.AddIconButton(name, ButtonColor.White, icon, Size).OnClick(MakeWay + clicked);
        if (!worksOnTour)
            button.Object.Add<FadeOnTour>();
        return button;
    }

    /// <summary>A word or a timer along the lower edge of such a button.</summary>
    public static Label AddCaption(this Button button, string text = "")
    {
        Label caption = button.Face!.AddText("Caption", text, TextSizes.Small).Rimmed(Inks.Ink);
        caption.Rect.Band(Anchor.Bottom, -10, TextSizes.Body);
        caption.Shrinks = true;
        return caption;
    }

    internal static async Steps IShowBtn(UiRect button)
    {
        button.Object.LocalScale = Vector3.Zero;
        await Yielders.WaitForSeconds(FirstShowSeconds);
        Sparkle(button.Object);
        await Scale(button, _buttonShowCurve);
    }

    internal static async Steps IBoingBtn(UiRect button)
    {
        await Yielders.WaitForSeconds(SecondsBeforeBoing + FirstShowSeconds);
        await Scale(button, _buttonBoingCurve);
    }

    /// <summary>Keeps a button back until the player has seen what it is about, also while the game stands still.</summary>
    internal static async Steps WaitOpenCloseButton(SceneObject button, bool offshow)
    {
        button.Active = false;
        await Wait.RealSeconds(DELAY_CLOSE_BUTTON_SHOW);
        if (offshow)
            Rv.GameCtrl.inst.CanOnLineTime_B = false;
        button.Active = true;
    }

    static void MakeWay() => uiManager.Windows.MakeWay();

    /// <summary>Rays spread behind a new button, and fade.</summary>
    static void Sparkle(SceneObject button)
    {
        Image rays = button.AddPicture("Sparkle", "Rays", SparkleSize);
        (rays.Color, rays.Object.SiblingIndex) = (Inks.Yellow, 0);
        rays.Object.Add<UIRotation>(static turn => turn._rotateDuration = 4 * SparkleSeconds);
        rays.TweenColorAlpha(0, SparkleSeconds).Ease(Ease.InQuad).Id(Kit.TweenId).OnDone(rays.Object.Destroy);
    }

    static async Steps Scale(UiRect button, Curve curve)
    {
        for (float passed = 0; passed < ButtonSeconds; passed += Clock.Delta)
        {
            button.Object.LocalScale = new Vector3(curve.At(passed / ButtonSeconds));
            await Wait.NextFrame;
        }

        button.Object.LocalScale = Vector3.One;
    }
}
