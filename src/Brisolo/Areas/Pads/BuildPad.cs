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

    CostItem[] price = [];

    /// <summary>By level; the first is the price to build.</summary>
    public CostData[] levelCost { get; private set; } = [];

    public StageObjectData StageObjectData => field ??= StageObjectData.Find(_upgradableObjectDataKey);

    /// <summary>What is built here.</summary>
    protected abstract SceneObject Built { get; }

    protected sealed override CostItem[] Price => price;

    protected override bool IsForSale => !Built.Active;

    public void Init()
    {
        if (_upgradableObjectDataKey.Length == 0)
            return;
        DataParseHelper.TryParseCostData(StageObjectData, out CostData[] costs);
        levelCost = costs;
        price = costs.Length > 0 ? Array.FindAll(costs[0].cost, static part => part.itemCount > 0) : [];
    }

    public override void InitPrice()
    {
        isCreated = false;
        base.InitPrice();
        Show(isBuilt: false);
    }

    public override void SetPrice(Dictionary<ItemType, int>? cost)
    {
        base.SetPrice(cost);
        Show(IsPaid);
    }

    protected override void OnWake()
    {
        base.OnWake();
        if (isCreated)
            Show(isBuilt: true);
        else
            InitPrice();
    }

    protected override void OnFrame()
    {
        if (Built.Active == thisTransform.Active)
            Show(Built.Active);
    }

    protected override void OnFilled()
    {
        Show(isBuilt: true);
        Celebrate(thisTransform, _appearAnimator);
    }

    /// <summary>Shows what is built, without any ado, or the pad that asks for it.</summary>
    protected virtual void Show(bool isBuilt)
    {
        if (isBuilt && !IsPaid)
            SetPaid();
        Built.Active = isBuilt;
        thisTransform.Active = !isBuilt;
        createCollider.Enabled = !isBuilt;
        if (isBuilt)
            Release();
    }
}
