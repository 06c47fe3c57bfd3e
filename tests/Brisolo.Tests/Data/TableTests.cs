/*
 * Checks how static tables are read from JSON cells, from versioned files in a content folder and
 * from a server. A list called versions maps table names to version numbers, and a table's file is
 * its name, an underscore and the version. Helper reads the list and hands each table's text to
 * the parser, which fills the static DataBase that the assertions ask. TestParser sends table
 * names other than Unknown to the same Dish rows, so what a test finds there may come from a file
 * of another name.
 */
using Brisolo.Tests.Publisher;
using Vantrel.Statics;

namespace Brisolo.Tests.Data;

public sealed class TableTests : IDisposable
{
    readonly ContentFolder folder = new();

    public TableTests() => Helper.Init(new TestParser());

    enum Taste
    {
        Plain,
        Sweet,
        Sour,
    }

    [Fact]
    public void Cells_read_alike_with_and_without_quotes_and_never_fail()
    {
        DataBase.Parse<Dish>("""
            [
              { "id": 0, "key": "" },
              { "id": 1, "key": "toast", "price": "12", "heat": "1e2", "taste": "Sour", "isHot": "TRUE" },
              { "id": 2, "key": "soup", "price": 3.9, "heat": "1,5", "taste": 1, "isHot": "0" },
              { "id": 3, "price": "abc", "taste": "Burnt" },
              "a remark"
            ]
            """);

        Dish toast = DataBase.Get<Dish>("toast")!, soup = DataBase.Get<Dish>(2)!, odd = DataBase.Get<Dish>(3)!;
        Assert.Equal((12, 100f, Taste.Sour, true), (toast.price, toast.heat, toast.taste, toast.isHot));
        // A fraction is cut off, so 3.9 gives 3. A decimal comma is not read as a number and gives
        // 0, and the text "0" counts as true for a bool.
        Assert.Equal((3, 0f, Taste.Sweet, true), (soup.price, soup.heat, soup.taste, soup.isHot));
        // Text that does not fit its field, like a missing cell, leaves the default: 0 for "abc"
        // and Plain for "Burnt".
        Assert.Equal((0, 0f, Taste.Plain, false), (odd.price, odd.heat, odd.taste, odd.isHot));
        // Neither the first row nor the remark, which is no object, is counted.
        Assert.Equal(3, DataBase.GetCount<Dish>());
        Assert.Equal(["toast", "soup"], DataBase.GetKeys<Dish>());
    }

    [Fact]
    public void Of_two_rows_with_one_id_the_later_counts()
    {
        DataBase.Parse<Dish>("""[ { "id": 0 }, { "id": 5, "price": 1 }, { "id": 0, "price": 2 }, { "id": 5, "price": 3 } ]""");

        Assert.Equal(3, DataBase.Get<Dish>(5)!.price);
        // The second row with id 0 is not listed either: 0 stands for having no id.
        Assert.Equal([5], DataBase.GetIds<Dish>());
        Assert.Empty(DataBase.GetValues<Dish>(DataBase.TYPE_BY.KEY));
    }

    [Fact]
    public void Broken_and_missing_tables_cost_one_line_each_and_the_others_load()
    {
        Write("versions", """{ "Broken": 1, "Missing": 1, "Empty": 1, "Unknown": 1, "Dish": 2 }""");
        // The comma before the closing brace breaks the third line, which is the line the error
        // must name.
        Write("Broken_1", "[\n  { \"id\": 0 },\n  { \"id\": 1, }\n]");
        Write("Empty_1", "[ { \"id\": 0 } ]");
        Write("Unknown_1", "[]");
        Write("Dish_2", """[ { "id": 0 }, { "id": 1 } ]""");

        Assert.True(Helper.LoadFromResources());

        Assert.Equal(1, DataBase.GetCount<Dish>());
        List<string> errors = ErrorLog.Take();
        Assert.Equal(3, errors.Count);
        Assert.Contains("Broken_1.json, line 3, column ", errors[0]);
        Assert.Contains("Missing_1.json", errors[1]);
        // The message names the row type, not the file: this is the Empty table, whose only row is
        // the first one. Unknown adds no error, since the parser passes it by.
        Assert.Equal("Static - Dish이 비어있습니다.", errors[2]);
    }

    [Theory]
    [InlineData(null, "versions.json is missing")]
    [InlineData("{ \"Dish\": 2", "versions.json, line 1, column ")]
    [InlineData("[]", "versions.json: ")]
    public void Without_a_list_of_tables_nothing_loads(string? list, string error)
    {
        if (list != null)
            Write("versions", list);

        Assert.False(Helper.LoadFromResources());
        Assert.Contains(error, Assert.Single(ErrorLog.Take()));
    }

    /// <summary>
    /// The price tells which version was loaded, as it is ten times the version. Version 3 has to
    /// be fetched, which takes a second request; version 2 is already in the folder. A failed
    /// download, a name with a path in it or a list that is no JSON all lead back to version 1.
    /// </summary>
    [Theory]
    [InlineData("""{ "Dish": 3 }""", 200, 30, 2)]
    [InlineData("""{ "Dish": 2 }""", 200, 20, 1)]
    [InlineData("""{ "Dish": 3 }""", 404, 10, 2)]
    [InlineData("""{ "../Dish": 3 }""", 200, 10, 1)]
    [InlineData("<h1>Sign in</h1>", 200, 10, 1)]
    public void A_server_gives_the_tables_that_did_not_ship_or_none_at_all(string list, int status, int price, int requests)
    {
        Write("versions", """{ "Dish": 1 }""");
        Write("Dish_1", Priced(10));
        Write("Dish_2", Priced(20));
        new SceneObject("App").Add<Vantrel.Core.App>();
        LoopbackServer.RunUntil(static () => Vantrel.Core.App.IsInitialized);
        int asked = 0;
        // Only the first request may be for the list. A later one gets the wanted status if it
        // asks for the Dish data and 400 if it asks for something else, so a wrong address shows
        // up as the old price.
        using var server = new LoopbackServer(head => asked++ == 0 && head.StartsWith("GET /game/versions.json ", StringComparison.Ordinal)
            ? LoopbackServer.Answer(200, list)
            : LoopbackServer.Answer(head.StartsWith("GET /game/Dish/data.json ", StringComparison.Ordinal) ? status : 400, Priced(30)));

        bool? isLoaded = null;
        Helper.Init(new TestParser(), server.Address + "/game");
        Helper.Load(isSuccess => isLoaded = isSuccess);
        LoopbackServer.RunUntil(() => isLoaded != null);

        Assert.True(isLoaded);
        Assert.Equal((price, requests), (DataBase.Get<Dish>(1)!.price, asked));
        Assert.Equal($$"""{"Dish":{{price / 10}}}""", Helper.staticVersions);

        static string Priced(int price) => $$"""[ { "id": 0 }, { "id": 1, "price": {{price}} } ]""";
    }

    public void Dispose() => folder.Dispose();

    void Write(string name, string text) => folder.Write("text/statics/" + name, text);

    sealed class Dish : Vantrel.Statics.Data
    {
        public int price = 0;
        public float heat = 0;
        public Taste taste = Taste.Plain;
        public bool isHot = false;
    }

    sealed class TestParser : IParser
    {
        public void ParseStatic(string key, string jsonString)
        {
            if (key != "Unknown")
                DataBase.Parse<Dish>(jsonString);
        }
    }
}
