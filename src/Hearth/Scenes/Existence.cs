using System.Diagnostics.CodeAnalysis;

namespace Hearth;

/// <summary>A destroyed object is as good as none. Ask through these wherever something may have gone away.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? part) => part is { IsDestroyed: false };

    /// <summary>The object itself, or null when it was destroyed: for use with <c>?.</c> and <c>??</c>.</summary>
    public static SceneObject? OrNull(this SceneObject? thing) => thing.Exists() ? thing : null;

    public static T? OrNull<T>(this T? part)
        where T : Component => part.Exists() ? part : null;
}
