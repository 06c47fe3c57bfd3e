namespace Brisolo;

/// <summary>The floor beside a counter where the player puts food onto it.</summary>
public sealed class CounterStorage : Component
{
    public Counter _counter = null!;
}
