namespace Hearth;

/// <summary>
/// Puts up a ready-made object, such as a panel of the screen, below a parent or at the top of the scene. Defined as
/// an asset, it can be had by its path wherever it is wanted.
/// </summary>
public delegate SceneObject Template(SceneObject? parent);
