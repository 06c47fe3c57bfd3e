namespace Hearth;

/// <summary>The part of an animator that only pictures need.</summary>
public sealed partial class Animator
{
    const float OverlaySeconds = 0.12f;   // arms don't jump up when somebody gets a tray
    const float SteepTurn = 300;          // degrees a second at which a figure leans as far as it can
    const float LeanSeconds = 0.12f;      // how slowly a figure follows its turns

    static int made;

    // People who begin something together would otherwise breathe, blink and bounce like one.
    readonly float ownBeat = made++ * 0.618f % 1;
    float[] overlayShares = [];
    double sampledAt;
    float heading;
    float lean;                           // degrees to the right

    /// <summary>What the figure has in its hands. They follow it wherever it is.</summary>
    public SceneObject? Holds { get; set; }

    /// <summary>Puts a pose where the figure stands now.</summary>
    public void Sample(Pose pose)
    {
        pose.Rest();
        pose.Held = Holds.Exists() ? Object.ToLocal(Holds.Position) : null;
        if (graph == null || state == null)
            return;

        var passed = (float)(Clock.Now - sampledAt);
        sampledAt = Clock.Now;
        float seconds = SecondsOf(state, NormalizedTime);
        state.Clip?.Invoke(seconds, pose);
        if (oldState != null)
            BlendIn(oldState, pose);
        Lean(passed, state.LeanInTurns, pose);
        LayOver(seconds, passed, pose);
    }

    /// <summary>The next game's people move as if it were the first.</summary>
    internal static void Reset() => made = 0;

    float SecondsOf(AnimationState played, double time) => played.SecondsAt(played.Loops ? time + ownBeat : time);

    void BlendIn(AnimationState old, Pose pose)
    {
        Pose scratch = pose.Rig.Scratch;
        scratch.Rest();
        old.Clip?.Invoke(SecondsOf(old, oldTime), scratch);
        pose.Blend(scratch, 1 - Easing.At(Ease.InOutSine, fadePassed / fadeSeconds));
    }

    void Lean(float passed, float most, Pose pose)
    {
        if (passed > 0)
        {
            float turned = MathF.IEEERemainder(Object.Angles.Y - heading, 360);
            float wanted = most * Math.Clamp(turned / passed / SteepTurn, -1, 1);
            lean += (wanted - lean) * Math.Min(passed / LeanSeconds, 1);
            heading = Object.Angles.Y;
        }

        pose.TurnBy(0, 0, 0, -lean);
    }

    void LayOver(float seconds, float passed, Pose pose)
    {
        float step = passed / OverlaySeconds;
        if (overlayShares.Length != graph!.Overlays.Count)
            overlayShares = new float[graph.Overlays.Count];
        for (int i = 0; i < overlayShares.Length; i++)
        {
            (string parameter, Clip clip) = graph.Overlays[i];
            float wanted = Math.Clamp(GetFloat(parameter), 0, 1);
            overlayShares[i] += Math.Clamp(wanted - overlayShares[i], -step, step);
            if (overlayShares[i] <= 0)
                continue;
            Pose scratch = pose.Rig.Scratch;
            scratch.CopyFrom(pose);
            clip(seconds, scratch);
            pose.Blend(scratch, overlayShares[i]);
        }
    }
}
