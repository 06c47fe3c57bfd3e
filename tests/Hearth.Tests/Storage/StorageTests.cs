/*
 * Tests Storage, Preferences and FolderLock on real files in a temporary folder: rescue from
 * copies, finishing of cut-off saves, retries after a refusal. The constructor points the static
 * Storage at that folder, and Dispose resets the game before removing it. Save and Load go through
 * Storage, while OnDisk looks at the files themselves. Setting Storage.Folder again plays the next
 * start of the game.
 */
namespace Hearth.Tests;

public sealed class StorageTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("hearth-test-").FullName;

    public StorageTests() => Storage.Folder = folder;

    public void Dispose()
    {
        // Reset comes before the delete because it still writes what was asked for, and that needs
        // the folder.
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{\"money\":\"12")]
    [InlineData("\0\0\0\0")]
    public void A_damaged_file_is_kept_aside_and_its_copy_takes_its_place(string? damage)
    {
        Save("money", "{\"money\":\"10\"}");
        Save("money", "{\"money\":\"12\"}");
        // With null the file stays missing, so there is nothing to keep aside and OnDisk gives
        // null as well. The copy holds the latest save, 12, not the 10 before it.
        File.Delete(Path.Join(folder, "money"));
        if (damage != null)
            File.WriteAllText(Path.Join(folder, "money"), damage);

        Assert.Equal("{\"money\":\"12\"}", Load("money"));
        Assert.Equal(damage, OnDisk("money.damaged"));
        Assert.Single(ErrorLog.Take());
        Assert.Equal("{\"money\":\"12\"}", Load("money"));
        Assert.False(Storage.HasLostData);
    }

    [Fact]
    public void When_the_copy_is_damaged_as_well_both_are_kept_aside()
    {
        Save("money", "{}");
        // Neither "one" nor "two" is JSON, so the parse in Load throws for both and no text is
        // left to return.
        File.WriteAllText(Path.Join(folder, "money"), "one");
        File.WriteAllText(Path.Join(folder, "money.copy"), "two");

        Assert.Null(Load("money"));
        Assert.Equal("one", File.ReadAllText(Path.Join(folder, "money.damaged")));
        Assert.Equal("two", File.ReadAllText(Path.Join(folder, "money.copy.damaged")));
        Assert.True(Storage.HasLostData);
        ErrorLog.Expect("Nothing can be rescued");
    }

    [Fact]
    public void A_save_holds_the_whole_frame_in_which_it_was_asked_for()
    {
        int jewels = 0;
        // The keeper reads the variable when it is called, not here. That happens in the frame,
        // after jewels became 3, and not again in Flush, or the file would hold 4.
        Storage.AddKeeper("jewels", () => Storage.Write("jewels", $"{jewels}", _ => { }));
        Storage.Write("money", "5", _ => { });
        Preferences.SetInt("Ticket", 1);
        jewels = 3;
        Assert.Empty(Directory.GetFiles(folder));

        GameLoop.RunFrame();
        jewels = 4;
        Storage.Flush();
        Assert.Equal(("5", "3"), (OnDisk("money"), OnDisk("jewels")));
        Assert.Contains("Ticket", OnDisk("Preferences"), StringComparison.Ordinal);
    }

    /// <summary>
    /// A journal maps file names to texts and counts as a whole or not at all: in the last case the
    /// good text for money is dropped too, because the other name leads out of the folder.
    /// </summary>
    [Theory]
    [InlineData("""{"money":"2","jewels":"2"}""", "2", 0)]
    [InlineData("""{"money":"cut {"}""", "1", 1)]
    [InlineData("null", "1", 1)]
    [InlineData("""{"money":null}""", "1", 1)]
    [InlineData("""{"money":"2","../outside":"2"}""", "1", 1)]
    public void A_save_that_was_cut_off_is_finished_if_its_journal_makes_sense(string journal, string found, int errors)
    {
        Save("money", "1");
        Save("jewels", "1");
        File.WriteAllText(Path.Join(folder, "Journal"), journal);

        Storage.Folder = folder;
        Assert.Equal((found, found, null), (Load("money"), Load("jewels"), OnDisk("Journal")));
        Assert.Equal(errors, ErrorLog.Take().Count);
    }

    [Fact]
    public void A_save_of_two_files_that_the_disk_cuts_in_two_is_finished_at_the_next_start()
    {
        Save("money", "1");
        Save("jewels", "1");
        string blocked = Path.Join(folder, "jewels.new");
        // A directory of this name keeps a file from being created there, so jewels fails while
        // money goes through. Setting the folder later completes the pair without another Write.
        Directory.CreateDirectory(blocked);
        Storage.Write("money", "2", static _ => { });
        Storage.Write("jewels", "2", static _ => { });
        GameLoop.Reset();
        Assert.Equal(("2", "1"), (OnDisk("money"), OnDisk("jewels")));

        Directory.Delete(blocked);
        Storage.Folder = folder;
        Assert.Equal(("2", "2"), (OnDisk("money"), OnDisk("jewels")));
    }

    [Fact]
    public void A_folder_has_room_for_one_game_at_a_time()
    {
        // A Lock file left behind must not block anyone; what blocks is a FolderLock taken and not
        // yet disposed.
        File.WriteAllText(Path.Join(folder, "Lock"), "left by a game that was killed");
        using (FolderLock? first = FolderLock.Take(folder))
        {
            Assert.NotNull(first);
            Assert.Null(FolderLock.Take(folder));
        }

        using FolderLock? next = FolderLock.Take(folder);
        Assert.NotNull(next);
    }

    [Fact]
    public void A_file_that_was_only_read_is_written_again_when_it_vanishes()
    {
        Save("money", "1");
        Preferences.SetInt("Ticket", 1);
        Preferences.Save();
        GameLoop.Reset();
        Storage.Folder = folder;
        Assert.Equal(("1", 1), (Load("money"), Preferences.GetInt("Ticket")));

        // The copies go too, so the texts can come back only from memory.
        Array.ForEach(Directory.GetFiles(folder), File.Delete);
        GameLoop.RunSeconds(2);
        Storage.Flush();
        Assert.Equal("1", OnDisk("money"));
        Assert.Contains("Ticket", OnDisk("Preferences"), StringComparison.Ordinal);
    }

    [Fact]
    public void A_journal_that_cannot_be_taken_away_stops_nobody_from_leaving()
    {
        Save("money", "{}");
        // A directory can't be deleted or overwritten like a file, yet Flush has to report
        // success.
        Directory.CreateDirectory(Path.Join(folder, "Journal"));

        Storage.Write("money", "[]", _ => { });

        Assert.True(Storage.Flush());
    }

    [Fact]
    public void What_a_full_disk_refuses_is_told_once_and_written_as_soon_as_it_can_be()
    {
        string blocked = Path.Join(folder, "data");
        // With a file in its place the folder can't be made. Both writes fail, but just one
        // callback runs, and Load still answers from memory.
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
        ErrorLog.Expect("The preferences can't be written now");

        File.Delete(blocked);
        GameLoop.RunSeconds(6);
        Assert.True(Storage.Flush());
        Assert.Equal("{}", File.ReadAllText(Path.Join(blocked, "money")));
    }

    [Fact]
    public void Preferences_outlive_the_game_and_are_written_once_for_many_changes()
    {
        // These 1001 changes fall before a single frame, and no file may appear until it runs.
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

    string? OnDisk(string name) => File.Exists(Path.Join(folder, name)) ? File.ReadAllText(Path.Join(folder, name)) : null;

    static void Save(string name, string text)
    {
        // A refusal becomes an exception here, and after Flush the text is on disk, as the tests
        // rely on.
        Storage.Write(name, text, failure => throw failure);
        Assert.True(Storage.Flush());
    }

    static string? Load(string name) => Storage.Read(name, static text =>
    {
        // The parse is there for its exception, which tells Storage that the file is damaged.
        using var whole = System.Text.Json.JsonDocument.Parse(text);
        return text;
    });
}
