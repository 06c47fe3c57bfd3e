/*
 * Checks the shipped tables as a whole: that names resolve, that the files match their generator,
 * and that prices and star levels fit together. The constructor defines the content, hands over
 * the parser and loads the tables before each test. The tests then only read what was loaded, and
 * ContentCheck does the search for missing names.
 */
using Brisolo.Content;
using Brisolo.Tables;
using Vantrel.Statics;

namespace Brisolo.Tests.Data;

/// <summary>The tables as they ship.</summary>
public class ContentTests
{
    public ContentTests()
    {
        AllContent.Define();
        Helper.Init(new Parser());
        Helper.LoadFromResources();
    }

    [Fact]
    public void Everything_that_tables_and_code_name_exists()
    {
        Assert.Empty(ContentCheck.UnknownColumns());
        Assert.Empty(ContentCheck.MissingStageObjects());
        Assert.Empty(ContentCheck.MissingOnMenus());
        Assert.Empty(ContentCheck.UnfinishedTexts());
        Assert.Empty(ContentCheck.MissingInCode());
    }

    [Fact]
    public void Tables_and_text_keys_are_as_the_generator_writes_them()
    {
        const string HowTo = "Run: dotnet run --project tools/Tables";
        // Compares the whole text, so a file edited by hand fails even if only its spacing
        // differs.
        foreach (Tables.Table table in AllTables.Make())
            Assert.True(table.Text == ContentFiles.ReadText("text/statics/" + Path.GetFileNameWithoutExtension(table.FileName)),
                $"{table.FileName} is out of date. {HowTo}");

        // The order counts too: the constants must follow the keys of the table one by one.
        IEnumerable<string> constants = typeof(LocaleKey).GetFields().Select(field => field.Name);
        Assert.True(constants.SequenceEqual(DataBase.GetKeys<Locale>()), $"The text keys are out of date. {HowTo}");
    }

    [Fact]
    public void No_price_comes_near_the_largest_number_that_a_purse_can_hold()
    {
        int dearest = DataBase.GetValues<StageObjectData>(DataBase.TYPE_BY.KEY).SelectMany(row => row.CostDataList).Max(cost => cost.value_1);
        int unit = DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID).Max(stage => stage.money_unit);

        // Multiplied as long, because an int could overflow before the check. The highest price
        // and the highest unit may belong to different stages, so the product is an upper bound.
        // It has to stay at or below 429,496,729, a fifth of what an int holds.
        Assert.InRange((long)dearest * unit, 1, int.MaxValue / 5);
    }

    [Fact]
    public void The_opening_notes_pay_for_everything_that_the_first_guest_needs()
    {
        int notes = PriceOf("StartMoney");

        // Exactly equal: one note fewer would leave the player stuck, and one more would be left
        // over.
        Assert.Equal(notes, PriceOf("Door") + PriceOf("Table_1") + PriceOf("CoffeeMachine_1") + PriceOf("Counter"));

        static int PriceOf(string name) => StageObjectData.Find(StageObjectKeys.Of(0, name)).CostDataList[0].value_1;
    }

    [Fact]
    public void Every_restaurant_but_the_last_opens_the_next_with_its_stars()
    {
        int[] mainStages = [.. DataBase.GetValues<StageData>(DataBase.TYPE_BY.ID).Where(stage => !stage.event_stage).Select(stage => stage.stage_id)];

        // With main stages 0, 1 and 2, for example, the keys must be 0, 1 and the first event
        // stage, in this order.
        Assert.Equal([.. mainStages[..^1], StageManager.EVENT_STAGE_START_ID], StarLevelData.NewStageRewardLevel.Keys);
        // The thousands of a key name the restaurant: 2001 and 2002 both go to group 2. Within a
        // group the needs must rise strictly, as sorting and dropping duplicates may change
        // nothing.
        foreach (IGrouping<int, int> needs in StarLevelData.Data.GroupBy(level => level.Key / 1000, level => level.Value.Exp))
            Assert.Equal(needs.Distinct().Order(), needs);
    }
}
