namespace Brisolo.Content;

/// <summary>A dish and the machine that makes it. Its model is also its picture in orders.</summary>
/// <param name="Model">At most 0.55 wide and about 0.4 high, so that it stacks well.</param>
sealed record MenuItem(Action<Shape> Model, MachineLook Machine);
