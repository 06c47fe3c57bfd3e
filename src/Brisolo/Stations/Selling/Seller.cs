namespace Brisolo;

/// <summary>Somebody who hands food over, and how: the cook as fast as he can, hired hands at the speed they were trained to.</summary>
public sealed record Seller
{
    /// <summary>Who moves his hands; nobody where food comes out by itself.</summary>
    public Func<Animator?> Hands { get; init; } = () => null;

    /// <summary>Seconds for each item; null for the cook, who keeps the beat of <see cref="ItemRun"/>.</summary>
    public Func<float>? SecondsPerItem { get; init; }

    /// <summary>The first item needs no time, only those after it.</summary>
    public bool IsFirstAtOnce { get; init; }

    /// <summary>Called when he begins to serve somebody.</summary>
    public Action? Begins { get; init; }

    /// <summary>Somebody else is busy there: he begins, and goes on, only after that.</summary>
    public Func<bool> MustWait { get; init; } = () => false;

    /// <summary>Somebody else takes over: he stops where he is.</summary>
    public Func<bool> IsRelieved { get; init; } = () => false;
}
