namespace Brisolo.Content;

/// <summary>
/// Room kept free for something: where its middle lies, which way its front looks, and how much floor it may take,
/// across and deep as seen from its front.
/// </summary>
public readonly record struct Place(float X, float Z, float Facing = 0, float Width = 1, float Depth = 1)
{
    public Vector3 Position => new(X, 0, Z);

    public Quaternion Rotation => Turns.FromAngles(0, Facing, 0);
}
