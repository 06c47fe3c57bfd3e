namespace Brisolo.Content;

/// <summary>Land that can be bought, and gifts that may lie on it.</summary>
sealed partial class Furnisher
{
    /// <summary>A plot with its wild and its tended look, which the scenery has ready, and a pad before its fence.</summary>
    public DistrictArea Plot(string name, string design)
    {
        SceneObject thing = Stand(name + "Pad", name + "Pad");
        return thing.Add<DistrictArea>(plot =>
        {
            PadBuilder.Dress(plot);
            plot._upgradableObjectDataKey = KeyOf(design);
            plot.ClosedLand = Section(name + "Closed");
            plot.Opened = Section(name + "Open");
            AppearLook.AddToLand(plot.Opened);
            plot.UnlockObject = plot.costObject;
            plot.GO_Lock = PadBuilder.AddSign(plot.thisTransform, "Level", "IconStar");
            plot.TMP_Condition_Level = PadBuilder.AddNumber(plot.GO_Lock);
        });
    }

    public ExpandStageArea Expansion(string name, string design)
    {
        SceneObject thing = Stand(name + "Pad", name + "Pad");
        return thing.Add<ExpandStageArea>(pad =>
        {
            PadBuilder.Dress(pad);
            pad._upgradableObjectDataKey = KeyOf(design);
            pad.createObject = Section(name + "Open");
            pad.disableObject = Section(name + "Closed");
        });
    }

    /// <summary>A place where money may lie now and then.</summary>
    public MoneyBoostArea Gift(string name)
    {
        SceneObject thing = Stand(name, name);
        return thing.Add<MoneyBoostArea>(gift =>
        {
            gift.thisTransform = new SceneObject("Body", thing);
            gift.moneyArea = PileBuilder.Build(thing, name + "Money", default, raw: 2, col: 3);
        });
    }
}
