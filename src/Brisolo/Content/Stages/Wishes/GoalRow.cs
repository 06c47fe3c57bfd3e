namespace Brisolo.Content;

/// <summary>
/// The rows of goals, which advance side by side. A save holds one count for each row in this order, and
/// the gates of the first restaurant name rows by number: add new rows at the end.
/// </summary>
public enum GoalRow
{
    Opening,
    Rooms,
    Kitchen,
    Seats,
    Land,
    NicerTables,
    TakeAway,
    SecondHall,
    NicerHallTables,
}
