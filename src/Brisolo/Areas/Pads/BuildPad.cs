using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// Builds one thing, for a price from a design row of its own. The pad stays on afterwards; one sees it only while the
/// thing is hidden, whoever shows or hides that.
/// </summary>
public abstract class BuildPad : PaidArea, IStageObject
{
    public string _upgradableObjectDataKey = "";

    /// <summary>The appearance of what is built.</summary>
    public Animator? _appearAnimator;

    /// <summary>Stands from the start.</summary>
    public bool isCreated;

    /// <summary>By level; the first is the price to build.</summary>
    public CostData[] levelCost { get; private set; } = [];

    public StageObjectData StageObjectData => field ??= StageObjectData.Find(_upgradableObjectDataKey);

    /// <summary>What is built here.</summary>
    protected abstract SceneObject Built { get; }

    protected sealed override CostItem[] Price => levelCost is [{ cost: var price }, ..] ? price : [];

    protected override bool IsForSale => !Built.Active;

    public void Init()
    {
        if (_upgradableObjectDataKey.Length == 0)
            return;
        DataParseHelper.TryParseCostData(StageObjectData, out CostData[] costs);
        levelCost = costs;
    }

    public override void InitPrice()
    {
        isCreated = false;
        base.InitPrice();
        Built.Active = false;
        ShowPad(true);
    }

    public override void SetPrice(Dictionary<ItemType, int>? cost)
    {
        base.SetPrice(cost);
        if (IsPaid)
            ShowBuilt(isNew: false);
        else
            ShowPad(true);
    }

    protected override void OnWake()
    {
        base.OnWake();
        if (isCreated)
            ShowBuilt(isNew: false);
        else
            InitPrice();
    }

    protected override void OnFrame()
    {
        if (Built.Active != thisTransform.Active)
            return;
        if (Built.Active)
            ShowBuilt(isNew: false);
        else
            ShowPad(true);
    }

    protected override void OnFilled()
    {
        ShowBuilt(isNew: true);
        Celebrate(thisTransform, _appearAnimator);
    }

    /// <summary>The thing stands there, just now or since long ago, and nobody has to pay for it any more.</summary>
    protected virtual void ShowBuilt(bool isNew)
    {
        if (!IsPaid)
            SetPaid();
        Built.Active = true;
        ShowPad(false);
    }

    void ShowPad(bool isForSale)
    {
        thisTransform.Active = isForSale;
        createCollider.Enabled = isForSale;
        if (!isForSale)
            Release();
    }
}
