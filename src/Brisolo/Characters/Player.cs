namespace Brisolo;

/// <summary>The cook whom the player steers.</summary>
public sealed class Player : Character
{
    const float FirstSpeed = 4;     // metres a second, before any upgrade

    public float MoveSpeed => FirstSpeed;
}
