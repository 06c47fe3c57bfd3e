/*
 * Walks the rows of goals in order, asks which pads the latest reached goal of each row brought,
 * and builds the first that is on offer. A row with none passes the turn to the next, and one call
 * builds one thing at most.
 */
namespace Brisolo;

/// <summary>Builds, for nothing, the first thing that a row of goals offers, and tells the log what it looks at.</summary>
static class FlowCheat
{
    internal static void BuildNext()
    {
        if (uiManager.UpgradeObjectView.IsOpen)
            return;
        for (int row = 0; row < gameManager.CurStage.StageFlows.Length; row++)
        {
            Log.Warning($"current flow {row + 1}");
            // A row without an entry counts as 0, and so as not yet begun.
            int done = gameManager.StageFlowIndex.ElementAtOrDefault(row);
            if (Offered(gameManager.CurStage.StageFlows[row].Progresses, done).FirstOrDefault(static pad => pad.IsOnOffer) is not { } pad)
                continue;
            Log.Warning($"{pad.Object.Name} {KindOf(pad)} 생성, flow {row + 1}, progress {Math.Max(done - 1, 0)}");
            pad.CreateForCheat();
            return;
        }
    }

    /// <summary>A row begins with a plot or the door; after that it offers what its last goal has brought.</summary>
    static IEnumerable<PaidArea> Offered(Progress[] goals, int done)
    {
        if (done < 1)
            return goals.FirstOrDefault()?.checkObjects?.FirstOrDefault() is { } first ? PadsThatOpen(first) : [];
        // With 5 goals, a count of 4 still looks at goals[3], but a count of 5 means that the row
        // is finished.
        if (done >= goals.Length)
        {
            Log.Warning($"current progress {done - 1} , progress length {goals.Length}");
            return [];
        }

        Log.Warning($"current progress {done - 1}");
        Progress last = goals[done - 1];
        // One created thing, then one upgrade. The sequence is lazy, so the upgrade's pad is
        // sought only if the first is not on offer.
        return last.createObjects.Take(1).Concat(last.upgradeAreaObjects.Take(1)).SelectMany(PadOf);
    }

    /// <summary>
    /// Searches backwards, from the thing to the pad that would open it. Other kinds of pad don't
    /// match, since the failed casts give null.
    /// </summary>
    static IEnumerable<PaidArea> PadsThatOpen(SceneObject thing) =>
        PaidArea.OnOffer().Where(pad => (pad as DistrictArea)?.Opened == thing || (pad as DoorCreateArea)?.door == thing);

    static IEnumerable<PaidArea> PadOf(SceneObject thing)
    {
        // A node's createArea goes before a pad that sits on the thing itself.
        if ((thing.Get<Node>()?.createArea ?? thing.Get<PaidArea>()) is { } pad)
            yield return pad;
        else
            Log.Warning($"{thing.Name}의 치트가 정의가 되어있지 않습니다");
    }

    static string KindOf(PaidArea pad) => pad switch
    {
        CreateArea => "Node",
        HRUpgradeAreaOpenArea => "hr",
        PlayerUpgradeAreaOpenArea => "playerUpgrade",
        SelfDrinkArea => "SelfDrink",
        TakeOutTableArea => "TakeOutTable",
        _ => pad.GetType().Name,
    };
}
