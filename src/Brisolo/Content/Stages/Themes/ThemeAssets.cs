namespace Brisolo.Content;

/// <summary>Makes dishes and music of the later restaurants known by name. No theme is looked at before one of them is asked for.</summary>
static class ThemeAssets
{
    const float Fine = 1.3f;

    internal static void Define()
    {
        foreach (int stageId in StageLayouts.Ids.Where(id => id > 0))
        {
            foreach ((int place, ItemType item) in Menu.ItemsIn(stageId).Index())
                Models.Add(item.ToString(), shape => StageLayouts.ThemeOf(stageId).Dishes[place].Model(shape), Fine);

            // The event's tune has a name of its own, see Music.
            if (stageId >= StageManager.EVENT_STAGE_START_ID)
                continue;
            string tune = $"Sound/Music/Stage{stageId}";
            Assets.Define(tune, () => Music.Record(StageLayouts.ThemeOf(stageId).Music()));
            Assets.Define(tune + "_Expand", () => StageLayouts.ThemeOf(stageId).SecondMusic is { } own ? Music.Record(own()) : Assets.Get<SoundClip>(tune)!);
        }
    }
}
