namespace Hearth;

/// <summary>What a tween does after each round.</summary>
public enum LoopKind
{
    Restart,
    BackAndForth,
}
