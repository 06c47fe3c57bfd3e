namespace Vantrel.Util;

/// <summary>A value that remembers whether it has changed since it was last confirmed.</summary>
public struct BufferedValue<T>
{
    T value;

    public BufferedValue(T value) => (this.value, IsChanged) = (value, true);

    public bool IsChanged { get; private set; }

    public T Value
    {
        readonly get => value;
        set
        {
            if (!EqualityComparer<T>.Default.Equals(this.value, value))
                (this.value, IsChanged) = (value, true);
        }
    }

    public T Confirm()
    {
        IsChanged = false;
        return value;
    }

    public override readonly string ToString() => $"{value}, {IsChanged}";
}
