namespace Brisolo;

/// <summary>Two things side by side on a screen that is wide enough, else one under the other.</summary>
sealed class Halves : LayoutBox
{
    const float LeastScreenWidth = 2030;
    const float Gap = 2 * Layouts.Gap;

    internal static bool AreSideBySide => Screen.Size.X >= LeastScreenWidth;

    internal static SceneObject AddTo(SceneObject column, string name) => column.AddColumn(name, gap: Gap).Add<Halves>().Object;

    public override void Arrange() => Object.Get<RowLayout>()!.IsColumn = !AreSideBySide;
}
