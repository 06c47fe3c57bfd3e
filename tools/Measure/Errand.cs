/*
 * Sets up single, rarer tasks and hands back an action that does the task once. What a task needs
 * again and again, such as the table or the template, is made beforehand and kept by the action.
 */
using System.Numerics;

namespace Measure;

/// <summary>Things that happen now and then.</summary>
static class Errand
{
    internal static Action Way()
    {
        Restaurant.Build();
        var corners = new List<Vector3>();
        return () => Navigation.FindPath(Restaurant.Anywhere(), Restaurant.Anywhere(), corners);
    }

    internal static Action MovingTable()
    {
        Restaurant.Build();
        SceneObject table = Scenes.FindObject("Table")!;
        return () =>
        {
            table.Position = Restaurant.Anywhere();
            GameLoop.RunFrame();
            // The answer is dropped: asking makes the round include what navigation has to do
            // after the move.
            Navigation.HasCompletePath(Vector3.Zero, Vector3.One);
        };
    }

    internal static Action Copy()
    {
        GameLoop.Reset();
        // Inactive, so that waking the copy is part of each round.
        var template = new SceneObject("Guest", active: false);
        template.Add<NavAgent>();
        template.Add<BallVolume>();
        for (int i = 0; i < 20; i++)
            new SceneObject("Part", template).Add<ModelView>();
        return () =>
        {
            SceneObject copy = template.Clone();
            copy.Active = true;
            copy.Destroy();
        };
    }
}
