namespace Brisolo;

/// <summary>A place that the player pays into by standing on it: what it shows, and what it still costs.</summary>
public abstract class PaidArea : Area
{
    /// <summary>How far the gauge stretches when everything is paid.</summary>
    public const float FullSlide = 1.6f;

    /// <summary>The price with its gauge.</summary>
    public SceneObject costObject = null!;
    public SceneObject slide = null!;
    public Label priceText = null!;

    /// <summary>What is shown instead where a video pays.</summary>
    public SceneObject? adObject;
    public SceneObject? adSlide;

    /// <summary>The floor on which one stands to pay.</summary>
    public BoxVolume createCollider = null!;

    /// <summary>The player stands here, and no other place takes his money.</summary>
    public bool enterPlayer;

    /// <summary>What is still to pay, money in notes. The save record holds this very dictionary.</summary>
    public Dictionary<ItemType, int> curCost { get; protected set; } = [];

    public bool IsADArea { get; set; }

    /// <summary>Asks for the whole price.</summary>
    public virtual void InitPrice()
    {
    }

    /// <summary>Goes on with what was left to pay.</summary>
    public virtual void SetPrice(Dictionary<ItemType, int>? cost) => curCost = cost ?? curCost;
}
