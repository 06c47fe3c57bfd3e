using Vantrel.Util;

namespace Brisolo;

/// <summary>The camera's visits. They wait in a line, and each waits for a moment in which nothing covers the restaurant.</summary>
public sealed partial class FollowCamera
{
    readonly CustomQueue<FocusInfo> visits = new();
    readonly List<Func<bool>> covers = [];
    bool isLerp;

    /// <summary>
    /// Whether the screen is free: no visit runs, and no screen lies over the restaurant. Visits wait for it, and so
    /// does every popup that opens by itself.
    /// </summary>
    public bool IsEnableFocus
    {
        get
        {
            if (isLerp)
                return false;
            foreach (Func<bool> isCovering in covers)
            {
                if (isCovering())
                    return false;
            }

            return true;
        }
    }

    /// <summary>Everything that may cover the restaurant adds itself here, with the question whether it does.</summary>
    public void AddCover(Func<bool> isCovering) => covers.Add(isCovering);

    public void Focus(SceneObject target) => Focus(new FocusInfo(target));

    public void Focus(FocusInfo visit) => visits.Enqueue(visit);

    /// <summary>Puts a visit before all that wait.</summary>
    public void FocusFirst(FocusInfo visit) => visits.EnqueueFront(visit);

    /// <summary>The same visit to one place after the other.</summary>
    public void Focus(List<SceneObject> targets, FocusInfo like) => targets.ForEach(target => Focus(like with { TargetTransform = target }));

    /// <summary>Each goes before the one before it: the last place is seen first.</summary>
    public void FocusFirst(List<SceneObject> targets, FocusInfo like) => targets.ForEach(target => FocusFirst(like with { TargetTransform = target }));

    /// <summary>The stage goes, and with it all that there was to see.</summary>
    public void CancelVisits()
    {
        StopAllRoutines();
        while (visits.Count > 0)
            visits.Dequeue();
        (isLerp, targetTransform, prevTransform) = (false, null, null);
        ChangeOriginSize();
        ChangeOriginSizeForce(time: 0);
        ChangeOriginOffsetPosition();
        StartRoutine(FocusDequeue());
    }

    async Steps FocusDequeue()
    {
        SceneObject? lastTarget = null;
        float pause = 0;
        while (true)
        {
            while (visits.Count == 0 || !IsEnableFocus)
                await Wait.NextFrame;

            FocusInfo visit = visits.Dequeue();
            if (visit.TargetTransform == lastTarget || !visit.TargetTransform.Exists())
            {
                TellWithoutVisit(visit);
            }
            else
            {
                lastTarget = visit.TargetTransform;
                await Visit(visit, pause);
                pause = visit.NextDelay;
            }

            if (visits.Count > 0)
                continue;
            lastTarget = null;
            pause = 0;
            if (visit.IsBack && Player is { } player)
                await Visit(WayBack(visit, player), pause);
        }
    }

    async Steps Visit(FocusInfo visit, float pause)
    {
        following = false;
        while (!IsEnableFocus)
            await Wait.NextFrame;

        // Also while it rests: a window that opened now would lie over the visit.
        isLerp = true;
        if (pause > 0)
            await Yielders.WaitForSeconds(pause);

        // Somebody leaves for another restaurant: there is nothing here to show any more.
        if (!gameManager.isLoading)
        {
            TargetTransform = visit.TargetTransform;
            SetOff(visit);
            Tell(visit.GoAction);
            await Yielders.WaitForSeconds(visit.GoTime);
            Tell(visit.FocusAction);
            await Yielders.WaitForSeconds(visit.FocusTime);
            Tell(visit.CompleteAction);
        }

        (isLerp, following) = (false, true);
    }

    static void SetOff(FocusInfo visit)
    {
        if (Rig is not { } rig)
            return;
        rig.BeginMove();
        rig.LerpTime = visit.GoTime;
        rig.SetCameraOffsetPositionForce(visit.TargetOffset, time: 0);
        rig.CameraSize = visit.Size;
    }

    static FocusInfo WayBack(FocusInfo visit, SceneObject player) => new(player)
    {
        GoTime = visit.BackTime,
        FocusTime = 0,
        GoAction = visit.BackAction,
        FocusAction = visit.CompleteAction,
    };

    // Nobody may wait for a visit that does not take place: the camera is there already, or there is nothing to see.
    void TellWithoutVisit(FocusInfo visit)
    {
        Tell(visit.GoAction);
        Tell(visit.FocusAction);
        Tell(visit.CompleteAction);
        following = true;
    }

    // Whoever is told may fail; the camera must come back to the player all the same.
    static void Tell(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception failure)
        {
            Log.Error("A visit of the camera: ", failure);
        }
    }
}
