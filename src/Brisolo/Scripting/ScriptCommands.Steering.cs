using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Walking the player, always with joystick or keys: a script gets no farther than a player would.</summary>
public sealed partial class ScriptCommands
{
    const float PlaceTolerance = 0.3f;      // metres that a named place may lie beside the floor

    static Joystick TheJoystick =>
        Singletons.Joystick.OrNull() ?? throw new ScriptError("There is nobody to steer yet.");

    static IEnumerator<JsonObject?> Stick(ScriptLine line)
    {
        var push = new Vector2(line.Number(1), line.Number(2));
        double end = Clock.UnscaledNow + line.Seconds(3, LongestWait);
        Joystick joystick = TheJoystick;
        joystick.Hold(push);
        while (Clock.UnscaledNow < end)
            yield return null;
        joystick.Hold(null);
    }

    /// <summary>Holds one key or several, as in "W+D".</summary>
    static IEnumerator<JsonObject?> Hold(ScriptLine line)
    {
        Key[] keys = [.. line.Word(1).Split('+').Select(KeyNamed)];
        double end = Clock.UnscaledNow + line.Seconds(2, LongestWait);
        Array.ForEach(keys, static key => Input.FeedKey(key, isDown: true));
        while (Clock.UnscaledNow < end)
            yield return null;
        Array.ForEach(keys, static key => Input.FeedKey(key, isDown: false));
    }

    static IEnumerator<JsonObject?> Walk(ScriptLine line)
    {
        Joystick joystick = TheJoystick;
        Vector3 goal = FindGoal(line) ?? throw new ScriptError($"Nobody can stand at {line.Rest}.");
        var feet = new Feet(goal);
        double end = Clock.UnscaledNow + LongestWait;
        // An office opens its screen at the edge of its floor, and then nobody walks any farther.
        Office? office = Places.Named(line.Rest)?.GetInChildren<Office>();
        try
        {
            while (!feet.HasArrived && !(office is { HasVisitor: true } && uiManager.Windows.Shown.Count > 0))
            {
                if (Clock.UnscaledNow >= end)
                    throw new ScriptError($"After {LongestWait} s the player is still on the way.");
                if (!feet.Step())
                    throw new ScriptError($"There is no way to {goal.X} {goal.Z}.");
                yield return null;
            }
        }
        finally
        {
            joystick.Hold(null);
        }
    }

    static Vector3? FindGoal(ScriptLine line) => line.Count == 2 && line.IsNumber(1, out float x) && line.IsNumber(2, out float z)
        ? Places.FloorNear(new Vector3(x, 0, z), PlaceTolerance)
        : Places.FloorAt(Places.Named(line.Rest) ?? throw new ScriptError($"There is no \"{line.Rest}\"."));
}
