namespace Hearth;

/// <summary>One thing that tweens can change, whatever it is: how to read it, and how to write it.</summary>
sealed class TweenChannel(Func<object, Vector4> read, Action<object, Vector4> write)
{
    /// <summary>A number handed to a callback, which is itself what the tween writes to. It starts where it was told.</summary>
    internal static readonly TweenChannel Number = new(_ => default, (callback, value) => ((Action<float>)callback)(value.X));

    internal Vector4 Read(object subject) => read(subject);

    internal void Write(object subject, Vector4 value) => write(subject, value);

    internal static TweenChannel Of<T>(Func<T, Vector3> read, Action<T, Vector3> write)
        where T : class =>
        new(subject => new Vector4(read((T)subject), 0), (subject, value) => write((T)subject, new Vector3(value.X, value.Y, value.Z)));

    internal static TweenChannel Of<T>(Func<T, Quaternion> read, Action<T, Quaternion> write)
        where T : class =>
        new(subject => read((T)subject).AsVector4(), (subject, value) => write((T)subject, value.AsQuaternion()));

    internal static TweenChannel Of<T>(Func<T, float> read, Action<T, float> write)
        where T : class =>
        new(subject => new Vector4(read((T)subject), 0, 0, 0), (subject, value) => write((T)subject, value.X));

    internal static TweenChannel Of<T>(Func<T, Color> read, Action<T, Color> write)
        where T : class =>
        new(
            subject => read((T)subject) is var color ? new Vector4(color.R, color.G, color.B, color.A) : default,
            (subject, value) => write((T)subject, new Color(value.X, value.Y, value.Z, value.W)));
}
