namespace Brisolo;

/// <summary>What a restaurant is given for its stars. What was given earlier is restored without effects.</summary>
public sealed partial class Stage
{
    const float StructureSize = 8;          // how much of the restaurant the camera shows around it
    const float StructureSeconds = 1.25f;
    const float WorkerSize = 5.5f;
    static readonly Vector3 VisitOffset = new(0, 0.5f, 0);

    /// <summary>Shows one more structure, such as a fountain; when the stage is restored, all up to that one.</summary>
    public void OpenStructure(int index, bool isLoadReward)
    {
        if (isLoadReward)
            StructuralController?.Open(index, isLoadReward: true);
        else if (StructuralController?.GetTransform(index) is { } place)
            followCamera.Focus(new FocusInfo(place)
            {
                TargetOffset = VisitOffset,
                Size = StructureSize,
                FocusTime = StructureSeconds,
                FocusAction = () => StructuralController.Open(index, isLoadReward: false),
            });
    }

    /// <summary>Dresses all workers, those who are not hired yet included.</summary>
    public void ChangeWorkerSkin(int level, bool isLoadReward)
    {
        if (!isLoadReward && SelectWorker() is { } worker)
            followCamera.Focus(new FocusInfo(worker.Object) { TargetOffset = VisitOffset, Size = WorkerSize, FocusAction = Dress });
        else
            Dress();

        void Dress()
        {
            foreach (Worker person in Workers)
                person.ChangeSkin(level);
        }
    }

    /// <summary>Puts a plot up for sale; <paramref name="focusTransform"/> is where to look at it.</summary>
    public void OpenDistrict(bool isSpecial, int index, out SceneObject? focusTransform)
    {
        focusTransform = null;
        DistrictController?.Open(isSpecial, index, out focusTransform);
    }

    public bool DistrictIsExpand(bool isSpecial, int index) => DistrictController?.IsExpand(isSpecial, index) ?? false;

    /// <summary>Puts up the pads of all offices.</summary>
    public void OpenOffice()
    {
        foreach (Area pad in StageObjects.SelectMany(zone => zone.hrUpgradeAreaOpenAreas).Concat<Area>(playerUpgradeAreaOpenAreas))
            pad.Object.Active = true;
    }

    /// <summary>The staff office's pad, if there is one.</summary>
    public bool GetHrOpenArea([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out HRUpgradeAreaOpenArea? pad)
    {
        pad = StageObjects.SelectMany(zone => zone.hrUpgradeAreaOpenAreas).FirstOrDefault();
        return pad != null;
    }

    /// <summary>Lets speed boosts offer the vehicles up to this index.</summary>
    public void OpenNewVehicle(int index)
    {
        foreach (BoostArea gift in playerSpeedADBoostAreas.SelectMany(zone => zone.boostArea))
            gift.ItemKindRange = index;
    }

    public void CloseNewVehicle() => OpenNewVehicle(0);
}
