using Brisolo.OnBoarding;

namespace Brisolo.Content;

/// <summary>
/// How the opening of a restaurant is filmed: from the usual view the camera sinks to the cook and turns towards the
/// front of the door, so that one sees him before his own new place.
/// </summary>
static class OpeningShots
{
    const float Seconds = 3.6f;
    const float SecondsToSink = 1.9f;
    const float Drift = 5;                          // degrees, while everybody cheers
    const float FirstSize = 8;
    const float LastSize = 4.6f;

    /// <summary>For each side of the house: from the door to what the camera aims at, and the angles at which the camera ends.</summary>
    static readonly (DoorDirection Side, Vector3 ToAim, Vector3 View)[] Sides =
    [
        (DoorDirection.UpperLeft, new(0.9f, 0, 3.2f), new(30, 20, 0)),
        (DoorDirection.LowerLeft, new(0.4f, 0, 0), new(27, 66, 0)),
        (DoorDirection.UpperRight, new(3.2f, 0, 0.9f), new(30, 70, 0)),
        (DoorDirection.UpperRightForward, new(2.8f, 0, 1.7f), new(30, 45, 0)),
        (DoorDirection.LowerRight, new(0, 0, 0.4f), new(27, 24, 0)),
    ];

    internal static void Build()
    {
        var thing = new SceneObject("CafeOpening");
        var pivot = new SceneObject("Rig", thing);
        var lens = new SceneObject("OpeningCamera", pivot) { LocalPosition = new Vector3(0, 0, -MyCamera.Distance) };
        thing.Add<OnBoarding_CafeOpen>(scene =>
        {
            scene._camPivot = pivot;
            scene._onBoardingCam = lens.Add<Camera>(camera => camera.Enabled = false);
            scene._camAnim = pivot.Add<Animator>(animator => animator.Graph = Graph());
            scene._stageOnBoardingDataList =
                [.. Sides.Select(side => new CafeOpen_OnBoardingData(side.Side, side.ToAim, new Vector3(0, side.View.Y + 180, 0), FirstSize))];
        });
        thing.Add<OnBoarding_CafeOpen_NewCam>();
    }

    static AnimationGraph Graph()
    {
        AnimationGraph graph = new AnimationGraph().Add(new AnimationState("Idle", 1));
        foreach ((DoorDirection side, _, Vector3 view) in Sides)
            graph.Add(new AnimationState(side.ToString(), Seconds) { IsHeld = true, Loops = false, Act = (pivot, seconds) => Film(pivot, view, seconds) });
        return graph;
    }

    static void Film(SceneObject pivot, Vector3 view, float seconds)
    {
        float share = Easing.At(Ease.InOutSine, Math.Min(seconds / SecondsToSink, 1));
        float drifted = Drift * seconds / Seconds;
        pivot.Angles = Vector3.Lerp(MyCamera.UsualAngles, view, share) + new Vector3(0, drifted * MathF.Sign(view.Y - MyCamera.UsualAngles.Y), 0);
        pivot.GetInChildren<Camera>()!.Size = float.Lerp(FirstSize, LastSize, share);
    }
}
