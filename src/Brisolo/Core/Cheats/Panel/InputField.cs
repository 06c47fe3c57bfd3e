/*
 * Polls the keyboard each frame between a press on the box, which starts the typing, and Enter,
 * Submit or disabling, which ends it. Show alone changes isTyping and redraws the label, so the
 * texts must be changed before it is called.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A box that takes letters and digits once it is pressed. While it is empty it shows, paler, what it held last.</summary>
sealed class InputField : Component
{
    const int MostLetters = 12;

    Label label = null!;
    string text = "";
    string placeholder = "";
    bool isTyping;

    internal static InputField AddTo(SceneObject parent, string name, string placeholder, float width, float height) =>
        parent.AddPanel(name, "Well").Rect.Sized(width, height).Object.Add<InputField>(field =>
        {
            (field.label, field.placeholder) = (field.Object.AddText("Text", ""), placeholder);
            field.Object.Add<Button>().OnClick(() => field.Show(isTypingNow: true));
            field.Show(isTypingNow: false);
        });

    /// <summary>Gives what was typed, and empties the box.</summary>
    internal string Submit()
    {
        (placeholder, text) = (text, "");
        // After the swap the placeholder holds what was typed: "12" is returned and stays visible,
        // paler. Submitting again without typing returns an empty text.
        Show(isTypingNow: false);
        return placeholder;
    }

    protected override void OnFrame()
    {
        if (!isTyping)
            return;
        // Relies on A to Z and Digit0 to Digit9 following one another without a gap: C gives 'a' +
        // 2, which is 'c'.
        for (Key key = Key.A; key <= Key.Digit9; key++)
        {
            if (Input.WasPressed(key) && text.Length < MostLetters)
                text += (char)(key <= Key.Z ? 'a' + (key - Key.A) : '0' + (key - Key.Digit0));
        }

        if (Input.WasPressed(Key.Backspace) && text.Length > 0)
            text = text[..^1];
        // Enter ends the typing but keeps the text until Submit takes it.
        Show(isTypingNow: !Input.WasPressed(Key.Enter));
    }

    protected override void OnDisable() => Show(isTypingNow: false);

    void Show(bool isTypingNow)
    {
        isTyping = isTypingNow;
        (label.Text, label.Color) = isTyping ? (text + "|", Inks.Ink) : text.Length > 0 ? (text, Inks.Ink) : (placeholder, Inks.SoftInk);
    }
}
