namespace Brisolo;

/// <summary>How long a pad keeps the player to itself. Meanwhile no other pad takes his money, and he sells nothing.</summary>
public enum PayHold
{
    Never,
    WhilePaying,
    WhileStanding,
}
