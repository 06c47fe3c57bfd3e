namespace Brisolo;

/// <summary>One zone's machines, and the stations that show what these make.</summary>
public sealed class StageMachines
{
    public List<CoffeeMachine> MachineList { get; } = new(3);

    public List<IChangeableAppearance> ChangeableAppearance { get; } = new(2);
}
