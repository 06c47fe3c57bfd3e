/*
 * Writes a level beside a star, then hands the target to the inherited Follow, so that the balloon
 * goes along with it in each late frame until Hide.
 */
namespace Brisolo;

/// <summary>Tells how many stars a plot of land asks for.</summary>
public sealed class ZoneLockBalloonView : HeadBalloon
{
    const float Width = 110;
    const float Height = 60;
    const float LetterSize = 38;

    readonly Label TMP_LEVEL;

    public ZoneLockBalloonView(SceneObject parent, string name)
        : base(parent, name, Width, Height) => TMP_LEVEL = Body.Object.AddText("Stars", "", LetterSize);

    public void Open(SceneObject target, int level)
    {
        TMP_LEVEL.Text = $"<sprite=Picture/IconStar> {level}";
        Follow(target);
    }
}
