/*
 * Builds a "MAX" sign that hops by itself once its marker is switched on; it is created inactive,
 * so the caller has to show it. All signs share one animation graph, which works because Move
 * keeps nothing between calls.
 */
using Vantrel.Localize;

namespace Brisolo.Content;

/// <summary>The hopping "MAX" sign over a full stack.</summary>
public static class FullMarker
{
    const float Hop = 0.8f;         // seconds
    const float Height = 0.12f;     // metres

    internal static readonly AnimationGraph Hopping = new AnimationGraph().Add(new AnimationState("Hop", Hop) { Act = Move });

    public static SceneObject AddTo(SceneObject parent, Vector3 place)
    {
        var marker = new SceneObject("Full", parent, active: false) { LocalPosition = place };
        // A child of its own, because Move overwrites its local position each time; the marker
        // keeps the given place.
        SceneObject sign = marker.AddWorldCanvas("Sign", default, rank: LabelRank.Mark);
        Label text = sign.AddText("Text", "MAX", 40);
        text.Color = Color.White;
        FontChangeListener.AddTo(text, Lettering.Alarm);
        sign.Add<Animator>(animator => animator.Graph = Hopping);
        return marker;
    }

    /// <summary>
    /// Half a sine wave per hop: 0 at the start, 0.12 after 0.4 seconds, 0 again after 0.8. The
    /// absolute value keeps the sign from dipping below its place.
    /// </summary>
    static void Move(SceneObject sign, float seconds) =>
        sign.LocalPosition = new Vector3(0, Height * MathF.Abs(MathF.Sin(seconds / Hop * MathF.PI)), 0);
}
