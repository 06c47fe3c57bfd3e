namespace Zt.Extend;

/// <summary>Searching the scene.</summary>
public static class Sys
{
    /// <summary>The first object of that name below <paramref name="trans"/>: its own children come before theirs.</summary>
    public static SceneObject? FindChild(SceneObject trans, string goName) =>
        trans.Find(goName) ?? trans.Children.Select(child => FindChild(child, goName)).FirstOrDefault(found => found != null);
}
