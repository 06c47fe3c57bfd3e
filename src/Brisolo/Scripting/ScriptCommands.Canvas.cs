using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>Pressing and reading what is on the screen.</summary>
public sealed partial class ScriptCommands
{
    static IEnumerator<JsonObject?> Press(ScriptLine line)
    {
        Vector2 place = line.Count == 2 && line.IsNumber(1, out float x) && line.IsNumber(2, out float y)
            ? new Vector2(x, y)
            : MiddleOf(line.Rest);
        string? pressed = ControlAt(place)?.Name;
        Input.FeedPointer(place, isDown: true);
        yield return null;
        Input.FeedPointer(place, isDown: false);
        yield return null;
        yield return new JsonObject { ["pressed"] = pressed };
    }

    static IEnumerator<JsonObject?> PressKey(string name)
    {
        if (!Enum.TryParse(name, ignoreCase: true, out Key key) || !Enum.IsDefined(key))
            throw new ScriptError($"There is no key \"{name}\".");
        Input.FeedKey(key, isDown: true);
        yield return null;
        Input.FeedKey(key, isDown: false);
        yield return null;
    }

    static Vector2 MiddleOf(string name)
    {
        UiRect? rect = Scenes.FindAll<UiRect>().Find(rect => rect.Object.Name == name);
        return rect?.ScreenRect.Center ?? throw new ScriptError($"There is no \"{name}\" on the screen.");
    }

    /// <summary>What gets a press there. The joystick lies below all else and stands for the restaurant itself.</summary>
    static SceneObject? ControlAt(Vector2 place) =>
        CanvasInput.TopmostAt(place) is { } topmost && topmost.Get<Joystick>() == null
            ? (topmost.GetInParents<IPressable>() as Component)?.Object ?? topmost
            : null;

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
        Vector2 place = inWorld && Camera.Main is { } camera
            ? camera.WorldToScreen(label.Object.Position)
            : label.Rect.ScreenRect.Center;
        return place.X >= 0 && place.Y >= 0 && place.X <= Screen.Size.X && place.Y <= Screen.Size.Y;
    }
}
