/*
 * Lays out one level of the pass as a marker with a star, followed by a card for each track. Build
 * makes the parts once, and Show fills them for a level, so the window can refresh its rows
 * without building them again. The cells take their press handler from the window.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>A level of the pass: its star on the line that joins all levels, and a reward on each track.</summary>
sealed class BattlePathRow : Component
{
    /// <summary>
    /// The window uses this width and Gap for its heads too, which keeps them above their cards.
    /// </summary>
    internal const float StarWidth = 78;
    internal const float Gap = 10;

    const float LineWidth = 14;

    Image line = null!;
    Image star = null!;
    Label number = null!;

    internal BattlePathCell[] Cells { get; private set; } = [];

    internal static BattlePathRow Build(SceneObject list, Action<BattlePathCell> pressed) => list.AddRow("Level", gap: Gap).Add<BattlePathRow>(row =>
    {
        SceneObject marker = row.Object.AddBox("Marker").Sized(StarWidth, BattlePathCell.Height).Object;
        row.line = marker.AddPanel("Line", "Thread");
        // One gap taller than the card, to bridge the space to the next row.
        row.line.Rect.Sized(LineWidth, BattlePathCell.Height + Layouts.Gap);
        row.star = marker.AddPicture("Star", "IconStar", StarWidth);
        row.number = row.star.Object.AddText("Number", "");
        // Made in the order of Tracks, on which Show relies when it pairs them; the first cell is
        // therefore the free one.
        row.Cells = [.. BattlePathManager.Tracks.Select(_ => BattlePathCell.Build(row.Object, pressed))];
    });

    internal void Show(int level)
    {
        // Level 0 is reached from the start, and its star reads 1.
        bool isReached = level <= BattlePathManager.Level;
        star.Picture = SpriteStorage.Get(isReached ? BattlePathId.LevelReached : BattlePathId.LevelAhead);
        line.Color = isReached ? Inks.Yellow : "#E2D2B8";
        number.Rimmed(Inks.Deep(isReached ? Inks.Yellow : Inks.Grey)).Text = $"{level + 1}";
        foreach ((BattlePathCell cell, BattlePathManager.EBattlePathType track) in Cells.Zip(BattlePathManager.Tracks))
            cell.Show(level, track);
    }
}
