namespace Vantrel.Util;

/// <summary>The listeners of an <see cref="Observable{TValue}"/>, called in the order in which they were added.</summary>
public sealed class ObservableEvent<T, U>(Action refresh)
{
    Action<T, U>? listeners;

    /// <summary>With <paramref name="willRefreshImmediately"/> all listeners are called at once, not only the new one.</summary>
    public void AddListener(Action<T, U> call, bool willRefreshImmediately = false)
    {
        listeners += call;
        if (willRefreshImmediately)
            refresh();
    }

    public void RemoveListener(Action<T, U> call) => listeners -= call;

    internal void Invoke(T previous, U current) => listeners?.Invoke(previous, current);
}
