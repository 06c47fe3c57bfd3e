namespace Brisolo;

/// <summary>The tune of an event's restaurant, by its index among the events. Each is named like its <see cref="BGMId"/>.</summary>
public enum EventBGMId
{
    Hawaii,
    Total,
}
