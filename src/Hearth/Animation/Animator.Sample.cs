namespace Hearth;

/// <summary>The part of an animator that only pictures need.</summary>
public sealed partial class Animator
{
    const float OverlaySeconds = 0.12f;   // arms don't jump up when somebody gets a tray

    float[] overlayShares = [];
    double sampledAt;

    /// <summary>Puts a pose where the figure stands now.</summary>
    public void Sample(Pose pose)
    {
        pose.Rest();
        if (graph == null || state == null)
            return;

        float seconds = state.SecondsAt(NormalizedTime);
        state.Clip?.Invoke(seconds, pose);
        if (oldState != null)
            BlendIn(oldState, pose);
        LayOver(seconds, pose);
    }

    void BlendIn(AnimationState old, Pose pose)
    {
        Pose scratch = pose.Rig.Scratch;
        scratch.Rest();
        old.Clip?.Invoke(old.SecondsAt(oldTime), scratch);
        pose.Blend(scratch, 1 - Easing.At(Ease.InOutSine, fadePassed / fadeSeconds));
    }

    void LayOver(float seconds, Pose pose)
    {
        float step = (float)(Clock.Now - sampledAt) / OverlaySeconds;
        sampledAt = Clock.Now;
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
