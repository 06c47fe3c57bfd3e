namespace Brisolo;

/// <summary>A station that makes something which workers fetch.</summary>
public interface IPickupStation
{
    FoodStack Output { get; }

    /// <summary>Where a worker stands to take it.</summary>
    Vector3 PickupPoint { get; }
}
