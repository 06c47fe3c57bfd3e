/*
 * Presses controls and keys for a script and reads back what the screen shows. Press and PressKey
 * each drive a Finger and yield null until its movement is over, so a press spans as many frames
 * as the finger needs. Press finds its place by coordinates or through OnScreen, while
 * PressableControls and Texts answer at once without letting a frame pass.
 */
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Pressing and reading what is on the screen.</summary>
public sealed partial class ScriptCommands
{
    static IEnumerator<JsonObject?> Press(ScriptLine line)
    {
        // Exactly two finite numbers are a point, so "press 120 300" goes there without any
        // lookup. Anything else is joined into one name, blanks included.
        Vector2 place = line.Count == 2 && line.IsNumber(1, out float x) && line.IsNumber(2, out float y)
            ? new Vector2(x, y)
            : Controls.MiddleOf(OnScreen(line.Rest));
        // Read before the finger acts, because the press itself may remove or replace what lies
        // there. It stays null where At finds nothing, and the press still goes ahead.
        string? pressed = Controls.At(place)?.Name;
        var finger = new Finger();
        finger.Press(place);
        while (finger.Move())
            yield return null;
        yield return new JsonObject { ["pressed"] = pressed };
    }

    static IEnumerator<JsonObject?> PressKey(string name)
    {
        var finger = new Finger();
        finger.Press(KeyNamed(name));
        while (finger.Move())
            yield return null;
    }

    /// <summary>
    /// TryParse also accepts bare digits, so IsDefined is needed to turn away a number that belongs
    /// to no key.
    /// </summary>
    static Key KeyNamed(string name) => Enum.TryParse(name, ignoreCase: true, out Key key) && Enum.IsDefined(key)
        ? key
        : throw new ScriptError($"There is no key \"{name}\".");

    /// <summary>Windows that lie on one another have buttons of the same name: the one that can be pressed is meant.</summary>
    static SceneObject OnScreen(string name) =>
        Controls.Pressable().Find(control => control.Name == name)
        ?? Scenes.FindAll<UiRect>().Find(rect => rect.Object.Name == name)?.Object
        ?? throw new ScriptError($"There is no \"{name}\" on the screen.");

    static JsonObject PressableControls() =>
        new() { ["controls"] = new JsonArray([.. Controls.Pressable().Select(static control => control.Name)]) };

    static JsonObject Texts()
    {
        var texts = new JsonArray();
        var shown = new ShownGraphics();
        foreach (bool inWorld in (ReadOnlySpan<bool>)[false, true])
        {
            shown.Collect(inWorld);
            foreach (ShownGraphic graphic in shown.All)
            {
                if (graphic is { Alpha: > 0, Graphic: Label { Text.Length: > 0 } label } && IsOnScreen(label, inWorld))
                    texts.Add(label.PlainText);
            }
        }

        return new JsonObject { ["texts"] = texts };
    }

    static bool IsOnScreen(Label label, bool inWorld)
    {
        // A label in the world is judged by where the camera projects its position; without a main
        // camera it falls back to its rectangle, as labels on the screen do.
        Vector2 place = inWorld && Camera.Main is { } camera
            ? camera.WorldToScreen(label.Object.Position)
            : label.Rect.ScreenRect.Center;
        return Controls.IsOnScreen(place);
    }

    /// <summary>Turns the mouse wheel by <paramref name="notches"/>, above 0 away from the player.</summary>
    static IEnumerator<JsonObject?> Wheel(double notches)
    {
        Input.FeedWheel((float)notches);
        yield return null;
    }
}
