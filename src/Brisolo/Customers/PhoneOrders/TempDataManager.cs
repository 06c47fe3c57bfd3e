namespace Brisolo;

/// <summary>
/// Remembers the customer of the phone order while the player is in another restaurant. He is never written to a file: an
/// order ends with the game, and only what a complete one pays is kept.
/// </summary>
public static class TempDataManager
{
    static readonly HashSet<int> StageIds = [];
    static CustomerData? _customerData;

    public static void Init()
    {
        StageIds.Clear();
        _customerData = null;
    }

    /// <summary>Remembers him for the current restaurant, in place of whoever was remembered before.</summary>
    public static void Save(CustomerData customer)
    {
        _customerData = customer with { OrderItems = new(customer.OrderItems), HoldItems = new(customer.HoldItems) };
        StageIds.Add(gameManager.StageId);
    }

    public static CustomerData? Load() => Load(gameManager.StageId);

    public static CustomerData? Load(int stageId) => StageIds.Contains(stageId) ? _customerData : null;

    public static void Remove(int id) => StageIds.Remove(id);

    /// <param name="OrderItems">What is still wanted.</param>
    /// <param name="HoldItems">What was handed over.</param>
    /// <param name="FoodPrice">In money, with all boosts of the moment.</param>
    public sealed record CustomerData(
        OrderCustomerType Type,
        Dictionary<EFoodType, int> OrderItems,
        Dictionary<EFoodType, int> HoldItems,
        Vector3 Position,
        int ZoneIndex,
        long FoodPrice)
    {
        public long FoodPrice { get; set; } = FoodPrice;

        /// <summary>The three are -1 for somebody who stands.</summary>
        public int TableZone { get; init; } = -1;

        public int TableIndex { get; init; } = -1;

        public int ChairIndex { get; init; } = -1;
    }
}
