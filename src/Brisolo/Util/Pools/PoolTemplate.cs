namespace Brisolo;

/// <summary>How one more thing of a kind is made, and how many the game has ready before the first is wanted.</summary>
public sealed class PoolTemplate
{
    PoolTemplate(PoolKind kind, Template build, int initCount) => (Kind, Build, InitCount) = (kind, build, initCount);

    internal static IEnumerable<PoolKind> KnownKinds =>
        Assets.PathsOf<PoolTemplate>().Select(path => Assets.Get<PoolTemplate>(path)!.Kind).ToArray();

    internal PoolKind Kind { get; }

    internal Template Build { get; }

    internal int InitCount { get; }

    /// <summary>
    /// Makes a kind known to the pools. Whoever owns it says so once, where its content is defined:
    /// <c>PoolTemplate.Define(ParticleType.SmileEffect, Smile.Build, initCount: 5);</c>
    /// </summary>
    public static void Define<TKind>(TKind kind, Template build, int initCount = 1)
        where TKind : struct, Enum
    {
        PoolKind pooled = PoolKind.Of(kind);
        Assets.Define(pooled.ToString(), () => new PoolTemplate(pooled, build, initCount));
    }

    internal static bool IsKnown(PoolKind kind) => Assets.Has<PoolTemplate>(kind.ToString());

    internal static PoolTemplate? Of(PoolKind kind) => Assets.Get<PoolTemplate>(kind.ToString());
}
