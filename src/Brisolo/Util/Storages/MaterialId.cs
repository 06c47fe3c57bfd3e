namespace Brisolo;

/// <summary>The paper of each purse's notes, by money index, and that of the events.</summary>
public enum MaterialId
{
    Money_0,
    Money_1,
    Money_2,
    Money_3,
    Money_4,
    Money_5,
    Money_6,
    Money_7,
    Money_8,
    Money_9,
    Money_1000,
    Total,
}
