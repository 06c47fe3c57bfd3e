namespace Hearth.Tests;

/// <summary>Writes down every callback it gets, together with all others of its kind.</summary>
sealed class Diary : Component
{
    internal static List<string> Entries { get; } = [];

    internal Action<string>? Then { get; set; }

    /// <summary>What was written since the last look.</summary>
    internal static string TakeAll()
    {
        string all = string.Join(", ", Entries);
        Entries.Clear();
        return all;
    }

    protected override void OnWake() => Write("wakes");

    protected override void OnEnable() => Write("is enabled");

    protected override void OnStart() => Write("starts");

    protected override void OnFrame() => Write("frame");

    protected override void OnLateFrame() => Write("late frame");

    protected override void OnDisable() => Write("is disabled");

    protected override void OnDestroy() => Write("is destroyed");

    void Write(string what)
    {
        Entries.Add($"{Object.Name} {what}");
        Then?.Invoke(what);
    }
}
