namespace Brisolo;

/// <summary>A level as a row of points. A longer ladder goes round again in another colour.</summary>
sealed class LevelPoints
{
    const float Height = 18;
    const int MostPoints = 10;
    const float Gap = 3;

    // Not reached, reached, reached in a later round.
    static readonly Color[] upgradePointColor = ["#E4DDF0", "#74D307", "#EF0AFF"];

    readonly Image[] points = new Image[MostPoints];

    public LevelPoints(SceneObject parent)
    {
        Object = parent.AddRow("Points", gap: Gap);
        for (int i = 0; i < MostPoints; i++)
        {
            points[i] = Object.AddPanel("Point", "Thread");
            points[i].Rect.Sized(0, Height).Object.Wide();
        }
    }

    public SceneObject Object { get; }

    public void Show(int level, int steps)
    {
        for (int i = 0; i < MostPoints; i++)
        {
            points[i].Object.Active = i < steps;
            points[i].Color = upgradePointColor[level > i + MostPoints ? 2 : level > i ? 1 : 0];
        }
    }
}
