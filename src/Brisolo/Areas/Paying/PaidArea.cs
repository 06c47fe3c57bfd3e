using System.Diagnostics.CodeAnalysis;

namespace Brisolo;

/// <summary>
/// A pad that the player pays into by standing on it. Each kind of pad gives its price, its <see cref="PayRules"/> and
/// what happens once it is paid. This file holds the price and its display, PaidArea.Visit.cs stepping on and off, and
/// PaidArea.Paying.cs the payment.
/// </summary>
public abstract partial class PaidArea : Area
{
    /// <summary>How far the gauge stretches when everything is paid.</summary>
    public const float FullSlide = 1.6f;

    /// <summary>The price with its gauge.</summary>
    public SceneObject costObject = null!;
    public SceneObject slide = null!;
    public Label priceText = null!;

    /// <summary>What is still to pay, money in notes. Paying changes this dictionary, which may be the one in the save record.</summary>
    [AllowNull]
    public Dictionary<ItemType, int> curCost
    {
        get => field ??= Price.ToDictionary(part => part.itemType, part => part.itemCount);
        private set;
    }

    /// <summary>Metres from one side of its plate to the other.</summary>
    public float Width { get; set; }

    /// <summary>How many stars it brings to pay here.</summary>
    public int Stars => StarLevelHelper.GetExp(Rules.Stars, isBasic: true);

    protected virtual PayRules Rules { get; } = new();

    /// <summary>The whole price, in the order in which it is paid. Without one the pad takes nothing.</summary>
    protected abstract CostItem[] Price { get; }

    /// <summary>False once it is bought.</summary>
    protected abstract bool IsForSale { get; }

    /// <summary>
    /// Nothing is owed. A pad without a price counts as paid only if its saved rest is 0.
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

    /// <summary>Restores the saved rest, capped at today's price.</summary>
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

    /// <summary>Sets the rest to 0.</summary>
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
