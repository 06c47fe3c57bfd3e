namespace Hearth.Tests;

public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("hearth-test-").FullName;

    public StorageTests()
    {
        GameLoop.Reset();
        Storage.Folder = folder;
    }

    public void Dispose()
    {
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"money\":\"12")]
    [InlineData("\0\0\0\0")]
    public void A_damaged_file_is_kept_aside_and_the_last_good_copy_takes_its_place(string damage)
    {
        Save("money", "{\"money\":\"10\"}");
        Save("money", "{\"money\":\"12\"}");
        File.WriteAllText(Path.Join(folder, "money"), damage);

        Assert.Equal("{\"money\":\"10\"}", Load("money"));
        Assert.Equal(damage, File.ReadAllText(Path.Join(folder, "money.damaged")));
        Assert.Single(ErrorLog.Take());
        Assert.Equal("{\"money\":\"10\"}", Load("money"));
        Assert.Empty(ErrorLog.Take());
    }

    [Fact]
    public void When_the_copy_is_damaged_as_well_both_are_kept_aside()
    {
        Save("money", "{}");
        File.WriteAllText(Path.Join(folder, "money"), "one");
        File.WriteAllText(Path.Join(folder, "money.copy"), "two");

        Assert.Null(Load("money"));
        Assert.Equal("one", File.ReadAllText(Path.Join(folder, "money.damaged")));
        Assert.Equal("two", File.ReadAllText(Path.Join(folder, "money.damaged2")));
        ErrorLog.Expect("It is kept as");
    }

    [Fact]
    public void A_journal_that_cannot_be_taken_away_stops_nobody_from_leaving()
    {
        Directory.CreateDirectory(Path.Join(folder, "Journal"));

        Storage.Write("money", "{}", _ => { });

        Assert.True(Storage.Flush());
    }

    [Fact]
    public void What_a_full_disk_refuses_is_told_once_and_written_as_soon_as_it_can_be()
    {
        string blocked = Path.Join(folder, "data");
        File.WriteAllText(blocked, "a file where the folder should be");
        Storage.Folder = blocked;
        int refusals = 0;

        Storage.Write("money", "{}", _ => refusals++);
        Assert.False(Storage.Flush());
        Storage.Write("money", "{}", _ => refusals++);
        Assert.False(Storage.Flush());
        Assert.Equal(1, refusals);
        Assert.True(Storage.IsFailing);
        Assert.Equal("{}", Load("money"));

        File.Delete(blocked);
        GameLoop.RunSeconds(6);
        Assert.True(Storage.Flush());
        Assert.Equal("{}", File.ReadAllText(Path.Join(blocked, "money")));
    }

    [Fact]
    public void Preferences_outlive_the_game_and_are_written_once_for_many_changes()
    {
        for (int i = 0; i <= 1000; i++)
            Preferences.SetInt("Stage_1", i);
        Preferences.SetText("名", "漢堡\n\"好\"");
        Preferences.SetFloat("half", 0.5f);
        Preferences.SetBool("gone", true);
        Preferences.Delete("gone");
        Assert.False(File.Exists(Path.Join(folder, "Preferences")));
        GameLoop.RunFrame();

        // Nobody took leave: the game was killed.
        GameLoop.Reset();
        Storage.Folder = folder;
        Assert.Equal(1000, Preferences.GetInt("Stage_1"));
        Assert.Equal("漢堡\n\"好\"", Preferences.GetText("名"));
        Assert.Equal(0.5f, Preferences.GetFloat("half"));
        Assert.False(Preferences.Has("gone"));
        Assert.True(Preferences.GetBool("gone", fallback: true));
    }

    static void Save(string name, string text)
    {
        Storage.Write(name, text, failure => throw failure);
        Assert.True(Storage.Flush());
    }

    static string? Load(string name) => Storage.Read(name, static text =>
    {
        using var whole = System.Text.Json.JsonDocument.Parse(text);
        return text;
    });
}
