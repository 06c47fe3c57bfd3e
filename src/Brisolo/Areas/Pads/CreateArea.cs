namespace Brisolo;

/// <summary>Builds the station of a slot. The pad is switched off as long as a station stands there.</summary>
public sealed class CreateArea : PaidArea
{
    public Node _node = null!;
    public Animator? _appearAnimator;

    /// <summary>The grade and the look of a new station. At grade 0 the look is always 0.</summary>
    public int createGrade;
    public int createType;

    protected override PayRules Rules => field ??= StationKind.Of(_node).RulesToBuild;

    protected override CostItem[] Price => _node.GetUpgradableObject().levelCost is [{ cost: var price }, ..] ? price : [];

    protected override bool IsForSale => !_node.isCreated;

    int NewLook => createGrade > 0 ? createType : 0;

    public override void InitPrice()
    {
        base.InitPrice();
        if (_node.grade >= 0)
            SetPaid();
    }

    public override void SetPrice(Dictionary<ItemType, int>? cost)
    {
        base.SetPrice(cost);
        if (!IsPaid || _node.createObject.Active)
            return;

        // A station that is only hidden keeps the grade and the looks that were bought for it.
        if (_node.grade >= 0)
            _node.SetGrade(_node.grade);
        else
            _node.Build(createGrade, NewLook);
    }

    /// <summary>Marks the pad as paid and hides it.</summary>
    public void Close()
    {
        SetPaid();
        Object.Active = false;
    }

    protected override void OnWake()
    {
        base.OnWake();
        InitPrice();
    }

    protected override void OnPaid() => (_node.grade, _node.type[createGrade]) = (createGrade, NewLook);

    protected override void OnFilled()
    {
        _node.Build(createGrade, NewLook);
        Celebrate(_node.createObject, _appearAnimator);
    }
}
