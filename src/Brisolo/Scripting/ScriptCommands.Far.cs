using System.Reflection;
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Getting far in the game: by playing it, or by a developer's shortcuts.</summary>
public sealed partial class ScriptCommands
{
    const float CalmSeconds = 1;            // without a window or a visit of the camera: nothing more is queued
    const float LongestCheat = 1800;        // game seconds

    static GameManager TheGame =>
        gameManager is { isLoading: false } game ? game : throw new ScriptError("The game is still loading.");

    static IEnumerator<JsonObject?> Autoplay(float seconds)
    {
        var player = new PlainPlayer(Habits.Plain);
        for (double end = Clock.UnscaledNow + seconds; Clock.UnscaledNow < end;)
        {
            player.Play();
            yield return null;
        }

        player.Stop();
        yield return new JsonObject
        {
            ["bought"] = new JsonArray([.. player.Bought.Select(static thing => new JsonObject
            {
                ["time"] = GameState.Figure(thing.Time),
                ["stage"] = thing.Stage,
                ["name"] = thing.Name,
                ["price"] = thing.Price,
            })]),
        };
    }

    static JsonObject Wishes() => new()
    {
        ["wishes"] = new JsonArray([.. (gameManager.Exists() ? PaidArea.OnOffer() : [])
            .Select(static pad => new JsonObject { ["name"] = pad.Object.Name, ["price"] = pad.MoneyOwed })]),
    };

    /// <summary>Every public method of the game controller with "Cheat" in its name is one. A routine is waited for.</summary>
    static IEnumerator<JsonObject?> Cheat(ScriptLine line)
    {
        MethodInfo[] cheats = Array.FindAll(
            typeof(GameManager).GetMethods(), static method => !method.IsSpecialName && method.Name.Contains("Cheat", StringComparison.Ordinal));
        MethodInfo cheat = Array.Find(cheats, method => method.Name == line.Word(1))
            ?? throw new ScriptError(
                $"There is no cheat \"{line.Word(1)}\", only "
                + $"{string.Join(", ", cheats.Select(static method => method.Name).Order(StringComparer.Ordinal))}.");
        ParameterInfo[] asked = cheat.GetParameters();
        if (line.Count - 1 > asked.Length)
            throw new ScriptError($"{cheat.Name} takes {asked.Length} numbers, not {line.Count - 1}.");

        object?[] numbers = [.. asked.Select((number, i) => number.IsOptional && i + 2 > line.Count ? number.DefaultValue : line.WholeNumber(i + 2))];
        object? result = cheat.Invoke(TheGame, BindingFlags.DoNotWrapExceptions, binder: null, numbers, culture: null);
        return result is Routine routine ? Settle(() => routine.IsDone, LongestCheat) : Nothing();
    }

    /// <summary>Gets through all windows and visits of the camera that are queued, so that the cook can be seen and steered.</summary>
    static IEnumerator<JsonObject?> Settle(Func<bool> isDone, float seconds)
    {
        var player = new PlainPlayer(Habits.ClearingScreen);
        double end = Clock.UnscaledNow + seconds;
        for (double calm = 0; calm < CalmSeconds; calm = isDone() && PlainPlayer.MayWalk ? calm + Clock.FrameSeconds : 0)
        {
            if (Clock.UnscaledNow >= end)
                throw new ScriptError($"After {seconds} s the screen is still not free.");
            player.Play();
            yield return null;
        }

        player.Stop();
    }
}
