namespace Brisolo;

/// <summary>A level of the player's that all main restaurants share; each event has one of its own. It is kept in the preferences.</summary>
sealed class TotalLevel(string name)
{
    const int Shared = -1;

    readonly Dictionary<int, int> levels = [];

    internal int Current
    {
        get => levels.TryGetValue(Place, out int level) ? level : levels[Place] = Preferences.GetIntWithin(KeyOf(Place), 0, Save.StoredRange.Count.Most);
        set => Preferences.SetInt(KeyOf(Place), levels[Place] = value);
    }

    static int Place => gameManager.IsEventStage() ? gameManager.StageId : Shared;

    internal void Forget(int eventId)
    {
        levels.Remove(eventId);
        Preferences.Delete(KeyOf(eventId));
    }

    string KeyOf(int place) => place == Shared ? $"PlayerTotal{name}Level" : $"PlayerTotalEvent{name}Level{place}";
}
