namespace Brisolo;

/// <summary>How long a pad sets <see cref="Player.isAreaEnter"/>. Meanwhile no other pad takes his money, and he sells nothing.</summary>
public enum PayHold
{
    Never,
    WhilePaying,
    WhileStanding,
}
