/*
 * Writes a level beside a star and pops up through the inherited ShowOver, which places it once:
 * it moves along only when called again.
 */
namespace Brisolo;

/// <summary>Tells how many stars something asks for.</summary>
public sealed class StarBalloon : HeadBalloon
{
    const float Width = 110;
    const float Height = 60;
    const float LetterSize = 38;

    readonly Label text;

    public StarBalloon(SceneObject parent, string name)
        : base(parent, name, Width, Height) => text = Body.Object.AddText("Stars", "", LetterSize);

    public void ShowOver(Vector3 person, int level)
    {
        text.Text = $"<sprite=Picture/IconStar> {level}";
        ShowOver(person);
    }
}
