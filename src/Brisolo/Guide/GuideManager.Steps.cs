namespace Brisolo;

/// <summary>Showing the present step as long as it can be done: the arrow never points to what must wait.</summary>
public sealed partial class GuideManager
{
    const float SecondsBetweenLooks = 0.2f;

    async Steps Lead()
    {
        // Steps also end while something changes hands, when neither side has it.
        await Wait.NextFrame;
        while (StepAt(GuideIndex) is { } step)
        {
            Guide? first = step.First?.Invoke();
            GuideIndex? next = step.Next == null ? GuideIndex : step.Next();
            if (first == null && (next > GuideIndex || step.IsDone?.Invoke() == true))
            {
                InActive();
                GuideIndex++;
                continue;
            }

            Guide? now = first ?? (next is { } index ? StepAt(index) : null);
            if (now == null || !IsPossible(now))
                InActive();
            else if (now != shown)
                Show(now);
            await Yielders.WaitForSeconds(SecondsBetweenLooks);
        }
    }

    static Guide? StepAt(GuideIndex index) => gameManager.CurStage.Guide.ElementAtOrDefault((int)index);

    /// <summary>What the step leads to must be there, away from the player, and he must have the money for it.</summary>
    static bool IsPossible(Guide step) =>
        step.transform is not { ActiveInHierarchy: false } && (step.checkArea is not { } pad || CanPay(pad)) && step.IsThere?.Invoke() != true;

    static bool CanPay(PaidArea pad) =>
        pad is not (DistrictArea { thisState: EDistrictAreaState.Lock } or { HidesGuide: true }) && gameManager.Money >= PriceOf(pad);

    static long PriceOf(PaidArea pad) => (long)pad.curCost.GetValueOrDefault(ItemType.Money) * gameManager.MoneyUnit;

    void Show(Guide step)
    {
        (shown, showGuideArrowUI) = (step, true);
        try
        {
            Point(step);
            foreach (SceneObject thing in step.createObject)
            {
                thing.Active = true;
                followCamera.Focus(thing);
            }

            Array.ForEach(step.disableObject, static thing => thing.Active = false);
        }
        catch (Exception failure)
        {
            // The player loses a hint, but not his place in the story.
            Log.Error($"The guide can't show {GuideIndex}: ", failure);
        }
    }

    void Point(Guide step)
    {
        if (step.transform is not { } place)
        {
            InActiveArrow();
            return;
        }

        uiManager.ActiveGuide(step.textID);
        _guideArrow.Object.Position = place.Position;
        (Vector3 tip, bool isFromBelow) = ArrowAim.On(place);
        _guideArrow.Active(tip - place.Position + step.modelOffsetPosition, isFromBelow);
    }
}
