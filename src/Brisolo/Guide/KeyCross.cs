using Brisolo.Content;

namespace Brisolo;

/// <summary>A picture of four keys that steer, as they lie on the keyboard.</summary>
sealed class KeyCross
{
    const float Pitch = 64;                 // canvas pixels from key to key
    const float Travel = 5;
    const float AboveFoot = 4;
    const float LetterSize = 32;
    const float LeastShare = 0.38f;         // of the way: from here on a diagonal is nearer than a single key

    // Up, left, down, right.
    static readonly Vector2[] Ways = [new(0, 1), new(-1, 0), new(0, -1), new(1, 0)];
    static readonly Vector2[] Places = [new(0, 0.5f), new(-1, -0.5f), new(0, -0.5f), new(1, -0.5f)];

    readonly Image[] caps = new Image[Ways.Length];

    /// <param name="letters">One for each key; without them the keys bear arrows.</param>
    internal KeyCross(SceneObject parent, string name, float x, string? letters = null)
    {
        SceneObject cross = parent.AddBox(name).Pin(Anchor.Center, x).Object;
        for (int key = 0; key < caps.Length; key++)
        {
            caps[key] = cross.AddPicture($"Key{key + 1}", "KeyCap");
            if (letters != null)
                caps[key].Object.AddText("Letter", $"{letters[key]}", LetterSize).Rect.Stretch(bottom: 2 * AboveFoot);
            else
                caps[key].Object.AddPicture("Arrow", "KeyArrow").Rect.Pin(Anchor.Center, 0, AboveFoot).Object.LocalAngles = new Vector3(0, 0, 90 * key);
        }
    }

    /// <summary>Holds down the keys that lead this way, and lets go of the others.</summary>
    internal void Press(Vector2 way)
    {
        for (int key = 0; key < caps.Length; key++)
        {
            bool isDown = Vector2.Dot(way, Ways[key]) > LeastShare;
            caps[key].Color = isDown ? Inks.Yellow : Color.White;
            caps[key].Rect.AnchoredPosition = (Places[key] * Pitch) - new Vector2(0, isDown ? Travel : 0);
        }
    }
}
