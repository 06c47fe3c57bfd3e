using System.Diagnostics.CodeAnalysis;

namespace Brisolo;

/// <summary>
/// A place that the player pays into by standing on it. All pads of the game share this one way to pay; they say what
/// they ask for, in what they differ (<see cref="PayRules"/>), and what happens once it is paid. Here is what a pad shows
/// and what it still costs, in PaidArea.Visit.cs how the player comes and goes, in PaidArea.Paying.cs how he pays.
/// </summary>
public abstract partial class PaidArea : Area
{
    /// <summary>How far the gauge stretches when everything is paid.</summary>
    public const float FullSlide = 1.6f;

    /// <summary>The price with its gauge.</summary>
    public SceneObject costObject = null!;
    public SceneObject slide = null!;
    public Label priceText = null!;

    /// <summary>What is still to pay, money in notes. The save record may hold this very dictionary.</summary>
    [AllowNull]
    public Dictionary<ItemType, int> curCost
    {
        get => field ??= Price.ToDictionary(part => part.itemType, part => part.itemCount);
        private set;
    }

    /// <summary>How many stars it brings to pay here.</summary>
    public int Stars => StarLevelHelper.GetExp(Rules.Stars, isBasic: true);

    protected virtual PayRules Rules { get; } = new();

    /// <summary>The whole price, in the order in which it is paid. Without one the pad takes nothing.</summary>
    protected abstract CostItem[] Price { get; }

    /// <summary>False once the player has it.</summary>
    protected abstract bool IsForSale { get; }

    /// <summary>
    /// Nothing is missing any more. Where the price itself is missing, only what was paid in full before is paid.
    /// </summary>
    protected bool IsPaid => curCost.Count > 0 && (Price.Length > 0 ? Owed == 0 : curCost.Values.All(units => units == 0));

    /// <summary>The units that are still missing, whatever their kind.</summary>
    int Owed => Price.Sum(part => curCost.GetValueOrDefault(part.itemType));

    /// <summary>Asks for the whole price.</summary>
    public virtual void InitPrice()
    {
        ResetCost();
        ShowPrice();
    }

    /// <summary>Goes on with what was left to pay. Prices may have fallen since then.</summary>
    public virtual void SetPrice(Dictionary<ItemType, int>? cost)
    {
        curCost = cost ?? curCost;

        // A saved price in other kinds than today's says nothing about what was paid.
        if (Price.Length > 0 && !Price.Any(part => curCost.ContainsKey(part.itemType)))
            ResetCost();
        foreach (CostItem part in Price)
        {
            if (curCost.TryGetValue(part.itemType, out int units))
                curCost[part.itemType] = Math.Clamp(units, 0, part.itemCount);
        }

        ShowPrice();
    }

    /// <summary>Asks for the whole price without showing it yet.</summary>
    protected void ResetCost() => curCost = null;

    /// <summary>Asks for nothing more.</summary>
    protected void SetPaid() => curCost = Price.Select(part => part.itemType).DefaultIfEmpty(ItemType.Money).ToDictionary(kind => kind, _ => 0);

    void ShowPrice()
    {
        MaxCreateCost = Price.FirstOrDefault(part => part.itemType == ItemType.Money).itemCount;
        ShowPriceText();
        Tweens.Kill(slide);
        slide.LocalScale = slide.LocalScale with { Y = SlideFor(Owed) };
    }

    void ShowPriceText() => priceText.Text = UIManager.Instance!.GetCreateCostText(curCost);

    float SlideFor(int owed)
    {
        int whole = Price.Sum(part => part.itemCount);
        return whole == 0 ? 0 : FullSlide * (whole - owed) / whole;
    }
}
