namespace Brisolo;

/// <summary>Three dots that come one by one, over a customer who is making up his mind.</summary>
public sealed class KioskBalloon : Component
{
    const float SecondsPerDot = 0.3f;
    const float Width = 76;
    const float Height = 46;
    const float LetterSize = 50;
    const float DotsLift = 26;              // from the foot of the line into the middle of the balloon

    static readonly string[] Dots = [".", "..", "..."];

    Label TMP_talk = null!;

    internal static void Define() => PoolTemplate.Define(SinglePoolType.KioskBalloon, static parent =>
    {
        var thing = new SceneObject("OrderingBalloon", parent, active: false);
        Label text = thing.AddWorldCanvas("Sign", default).AddBalloon(Width, Height).Object.AddText("Dots", "", LetterSize);
        text.Rect.Stretch(bottom: DotsLift);
        return thing.Add<KioskBalloon>(balloon => balloon.TMP_talk = text).Object;
    });

    protected override void OnEnable() => StartRoutine(Ordering());

    async Steps Ordering()
    {
        for (int step = 0; ; step++)
        {
            TMP_talk.Text = Dots[step % Dots.Length];
            await Yielders.WaitForSeconds(SecondsPerDot);
        }
    }
}
