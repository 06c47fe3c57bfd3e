namespace Brisolo;

/// <summary>A box of food for people who take it along. An open one shows what lies in it.</summary>
public sealed class PackageItem : Item
{
    public const int PACKAGING_MAX_STEP = 4;

    /// <summary>A model whose lid moves. It costs more than the others, so it is shown only while the box is packed.</summary>
    public Animator? _animator;

    /// <summary>The look where one food is made and, if there is a second, the look where several are.</summary>
    public SceneObject[] _boxObjects = [];

    /// <summary>In an open box: what stands in for the food of each place, unless somebody has packed real food there.</summary>
    public SceneObject[] tempItems = [];

    /// <summary>The food in an open box, by its place.</summary>
    public Item?[] items { get; } = new Item?[PACKAGING_MAX_STEP];

    public bool IsOpenPackage => tempItems.Length > 0;

    /// <summary>Stands open and empty, ready to be packed.</summary>
    public void PlayOpenAnimation()
    {
        ShowPlaceholders(from: tempItems.Length);
        if (_animator == null)
            return;
        Show(_animator.Object);
        _animator.SetTrigger("IsAppear");
    }

    public void PlayCloseAnimation() => _animator?.SetTrigger("IsComplete");

    /// <summary>Takes food in. A closed box keeps none: nobody could see it.</summary>
    public void Pack(List<Item> foods)
    {
        for (int place = 0; place < foods.Count; place++)
        {
            if (IsOpenPackage)
                Lay(foods[place], place);
            else
                foods[place].PutAway();
        }

        ShowPlaceholders(from: foods.Count);
        CheckBoxObject();
    }

    public override void PutAway()
    {
        Unpack();
        base.PutAway();
    }

    /// <summary>Gives the food back to the pool.</summary>
    public void Unpack()
    {
        foreach (ref Item? item in items.AsSpan())
        {
            if (item.Exists())
                item.PutAway();
            item = null;
        }
    }

    /// <summary>Looks as a new box does, whatever became of it before.</summary>
    public void Renew()
    {
        ShowPlaceholders(from: 0);
        CheckBoxObject();
    }

    void CheckBoxObject()
    {
        if (_boxObjects.Length > 0)
            Show(_boxObjects[gameManager.OrNull() is { IsSingleFoodCarry: false } && _boxObjects.Length == 2 ? 1 : 0]);
    }

    void Show(SceneObject look)
    {
        foreach (SceneObject box in _boxObjects)
            box.Active = box == look;
        _animator?.Object.Active = _animator.Object == look;
    }

    void ShowPlaceholders(int from)
    {
        for (int place = 0; place < tempItems.Length; place++)
            tempItems[place].Active = place >= from;
    }

    void Lay(Item food, int place)
    {
        items[place] = food;
        Tweens.Kill(food.Object);
        food.Object.SetParent(Object, keepWorldPose: false);
        (food.Object.LocalPosition, food.Object.LocalScale) = (tempItems[place].LocalPosition, tempItems[place].LocalScale);
    }
}
