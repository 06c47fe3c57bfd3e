using System.Runtime.CompilerServices;

namespace Brisolo;

/// <summary>A kind of pooled thing: one member of any of the enumerations that name such kinds.</summary>
readonly record struct PoolKind(Type Sort, int Number)
{
    internal static PoolKind Of<TKind>(TKind kind)
        where TKind : struct, Enum => new(typeof(TKind), Unsafe.As<TKind, int>(ref kind));

    public override string ToString() => $"{Sort.Name}/{Enum.ToObject(Sort, Number)}";
}
