namespace Game.StaffRoom;

/// <summary>What staff gets better at. The levels improve one after the other, round and round.</summary>
public enum StaffAbility
{
    Speed,
    Capacity,
    Income,
    Total,
}
