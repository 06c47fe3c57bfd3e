using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// A pad that builds one object, priced by its own table row. The component stays active afterwards; its body is shown
/// exactly while <see cref="Built"/> is hidden.
/// </summary>
public abstract class BuildPad : PaidArea, IStageObject
{
    public string _upgradableObjectDataKey = "";

    /// <summary>Plays when <see cref="Built"/> appears.</summary>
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

    public bool Builds(SceneObject thing) => thing == Built;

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

    /// <summary>Shows either <see cref="Built"/> or the pad, without effects.</summary>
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
