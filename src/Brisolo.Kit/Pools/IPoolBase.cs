namespace Vantrel.Util;

/// <summary>What a pooled item may know of its pool. An item of another type counts as none.</summary>
public interface IPoolBase
{
    bool Contains(object? item);

    void Return(object? item);

    void Terminate(object? item);
}
