/*
 * Plays through what other programs, other games and power cuts can do to the folder with the
 * saves. Storage and GameLoop are static, so the constructor points Storage at a new temporary
 * folder and Dispose resets the loop. Save and Load go through Storage, OnDisk looks past it at
 * the files, and Restart acts as a new start on the same folder. Hold plays a program that keeps a
 * file to itself, and Soon lets it go while the test is already waiting inside a call.
 */
using System.Diagnostics;

namespace Hearth.Tests;

/// <summary>What others may do to the folder of a game, while it runs or before it starts.</summary>
public sealed class FolderTests : IDisposable
{
    /// <summary>
    /// A journal in the form of an earlier version: the names of two files and the text each should
    /// get. A start that finishes it makes both 3.
    /// </summary>
    const string Unfinished = """{"money":"3","jewels":"3"}""";

    /// <summary>Only a game that hangs takes that long.</summary>
    static readonly TimeSpan Patiently = TimeSpan.FromSeconds(30);

    readonly string folder = Directory.CreateTempSubdirectory("hearth-test-").FullName;

    public FolderTests() => Storage.Folder = folder;

    string Lock => Path.Join(folder, "Lock");

    public void Dispose()
    {
        // Comes before the deletion, so that Storage is done with the folder when it goes.
        GameLoop.Reset();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("its lock got another date")]
    [InlineData("its lock was replaced by an equal one")]
    [InlineData("it was deleted")]
    [InlineData("it was away")]
    [InlineData("it was away during a save")]
    public void As_long_as_no_other_game_has_the_folder_it_is_this_games(string accident)
    {
        using FolderLock? held = FolderLock.Take(folder);
        Save("money", "1");
        Save("jewels", "1");
        string aside = folder + "-aside";
        // The words of the accident choose the steps. Being away during a save passes through
        // three of them: the folder is moved aside, a save makes a new one, that is deleted, and
        // the old one returns.
        if (accident.Contains("date", StringComparison.Ordinal))
            File.SetLastWriteTimeUtc(Lock, new DateTime(2026, 1, 31));
        else if (accident.Contains("replaced", StringComparison.Ordinal))
            ReplaceLock();
        else
            Directory.Move(folder, aside);
        if (accident.Contains("save", StringComparison.Ordinal))
        {
            Save("money", "2");
            // A folder can't be moved to a place that is taken, so the one made by the save has to
            // go first.
            Directory.Delete(folder, recursive: true);
        }

        // After a deletion nothing comes back. The folder set aside is then removed here, because
        // Dispose knows only the other one.
        if (accident.Contains("away", StringComparison.Ordinal))
            Directory.Move(aside, folder);
        else if (Directory.Exists(aside))
            Directory.Delete(aside, recursive: true);

        Save("money", "3");
        // Only money was saved again, so in the deleted folder jewels can be there only if Storage
        // put it back by itself.
        Assert.Equal(("3", "1"), (OnDisk("money"), OnDisk("jewels")));
        // Whatever happened to the lock file, this game must still count as the holder.
        Assert.Null(FolderLock.Take(folder));
    }

    [Fact]
    public void While_another_game_has_the_folder_nothing_is_written_there()
    {
        using FolderLock? held = FolderLock.Take(folder);
        Save("money", "1");
        File.Delete(Lock);
        // CreateNew makes a new lock file, held by somebody else, in the place of ours.
        using (Hold(Lock, FileMode.CreateNew))
        {
            // The failure is expected, so the callback swallows it; Save would throw.
            Storage.Write("money", "2", static _ => { });
            Assert.False(Storage.Flush());
            Assert.Equal("1", OnDisk("money"));
        }

        // There was no new Write: the text that was refused has to be waiting still.
        Assert.True(Storage.Flush());
        Assert.Equal("2", OnDisk("money"));
    }

    /// <summary>
    /// A change to the main file wins at the next start, so jewels becomes 9. A change to the copy
    /// alone also stops the saving, but then the main file with 1 is what gets loaded.
    /// </summary>
    [Theory]
    [InlineData("jewels", "9")]
    [InlineData("jewels.copy", "1")]
    public void Where_somebody_has_played_on_elsewhere_his_saves_stay_and_the_next_start_has_them(string first, string jewels)
    {
        Save("money", "1");
        Save("jewels", "1");
        string path = Path.Join(folder, first);
        DateTime date = File.GetLastWriteTimeUtc(path);
        File.WriteAllText(path, "9");
        // With the old date and a text of the same length, only the content gives the change away.
        File.SetLastWriteTimeUtc(path, date);

        Storage.Write("money", "2", static _ => { });
        // Nobody touched money, yet it must not be written either: saves of two games would be
        // mixed.
        Assert.False(Storage.Flush());
        Assert.True(Storage.IsOvertaken);
        // Quitting tries to save too, and must leave the other's files alone; money is still 1
        // below.
        GameLoop.Quit();

        Restart();
        Assert.False(Storage.IsOvertaken);
        Assert.Equal(("1", jewels), (Load("money"), Load("jewels")));
        Save("money", "3");
    }

    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0\0\0")]
    [InlineData("[10,")]
    [InlineData("[10,2000]\n")]
    [InlineData("\r\n[10,2000]\r\n")]
    public void What_makes_no_sense_and_an_empty_line_are_nobodys_game(string damage)
    {
        // There is no such file yet. The call is there to give Storage the parser that tells sense
        // from nonsense.
        Load("money");
        Save("money", "[10,1000]");
        Save("money", "[10,2000]");
        foreach (string file in new[] { "money", "money.copy" })
        {
            File.WriteAllText(Path.Join(folder, file), damage);
            // Only jewels is written, with a new text each round. The same flush has to notice the
            // damage to money and mend it.
            Save("jewels", file);
            // The copy may keep empty lines around the right text, hence the Trim; the main file
            // must match exactly.
            Assert.Equal(("[10,2000]", "[10,2000]"), (OnDisk("money"), OnDisk("money.copy")!.Trim()));
        }
    }

    /// <summary>
    /// This game wrote 1000 itself before 2000, so finding it again is no sign of another game. It
    /// never wrote 3000.
    /// </summary>
    [Theory]
    [InlineData("[10,1000]", false)]
    [InlineData("[10,3000]", true)]
    public async Task Half_a_file_is_judged_when_it_is_whole(string whole, bool isAnotherGames)
    {
        Patience.Longest = Patiently;
        Load("money");
        Save("money", "[10,1000]");
        Save("money", "[10,2000]");
        Save("jewels", "0");
        // Cuts [10,1000] down to [10,10, which can't be parsed. The rest follows after 0.3
        // seconds, and Flush has to wait for it before it judges.
        File.WriteAllText(Path.Join(folder, "money"), whole[..^3]);
        Task other = Soon(() => File.WriteAllText(Path.Join(folder, "money"), whole));

        Storage.Write("jewels", "1", static _ => { });
        Assert.Equal((!isAnotherGames, isAnotherGames), (Storage.Flush(), Storage.IsOvertaken));
        await other;
        Assert.Equal(isAnotherGames ? whole : "[10,2000]", OnDisk("money"));
    }

    [Theory]
    [InlineData("money")]
    [InlineData("money", "money.copy", "Journal", "Lock")]
    public async Task Whoever_holds_a_file_for_a_moment_costs_nobody_his_saves(params string[] held)
    {
        Patience.Longest = Patiently;
        Save("money", "1");
        File.WriteAllText(Path.Join(folder, "Journal"), Unfinished);
        // Makes sure that there is a lock file to hold, as Hold opens only what exists.
        File.WriteAllText(Lock, "");
        FileStream[] files = [.. held.Select(name => Hold(Path.Join(folder, name), FileMode.Open))];
        Task scanner = Soon(() => Array.ForEach(files, static file => file.Dispose()));

        using FolderLock? taken = FolderLock.Take(folder);
        // Take has to wait until the file is let go and may not give up with null at once.
        Assert.NotNull(taken);
        Restart();
        // Shows that the journal was read and finished in spite of the wait.
        Assert.Equal("3", Load("money"));
        Save("money", "4");
        await scanner;
    }

    /// <summary>
    /// With jewels held, the flush fails although only money is new. With two texts, the later one
    /// has to survive.
    /// </summary>
    [Theory]
    [InlineData("money", "2")]
    [InlineData("money", "2", "3")]
    [InlineData("jewels", "2")]
    public void Whoever_leaves_while_somebody_holds_a_file_loses_nothing(string held, params string[] texts)
    {
        Save("money", "1");
        Save("jewels", "1");
        using (Hold(Path.Join(folder, held), FileMode.Open))
        {
            foreach (string text in texts)
            {
                Storage.Write("money", text, static _ => { });
                Assert.False(Storage.Flush());
            }

            GameLoop.Quit();
            Assert.True(Storage.CanSave);
            // Resets while the file is still held. From here on nothing is left in memory, so the
            // text must already lie somewhere in the folder.
            GameLoop.Reset();
        }

        Restart();
        Assert.Equal((texts[^1], "1"), (Load("money"), Load("jewels")));
    }

    [Fact]
    public async Task The_last_try_to_save_has_patience_of_its_own()
    {
        Save("money", "1");
        // Folders with these names keep Storage from creating the files it needs, both for the
        // save and for the journal.
        string[] blocked = [Path.Join(folder, "money.new"), Path.Join(folder, "Journal.new")];
        Array.ForEach(blocked, static path => Directory.CreateDirectory(path));
        Storage.Write("money", "2", static _ => { });
        Assert.False(Storage.Flush() || Storage.CanSave);

        // Raised only now, so that the flush above gave up quickly while Quit can outlast the 0.3
        // seconds.
        Patience.Longest = Patiently;
        Task other = Soon(() => Array.ForEach(blocked, Directory.Delete));
        GameLoop.Quit();
        await other;
        Assert.Equal("2", OnDisk("money"));
    }

    // The system lets its administrator write anyway: there this can't fail.
    [Fact]
    public void A_folder_that_came_back_read_only_is_written_as_before()
    {
        Save("money", "1");
        File.WriteAllText(Lock, "");
        File.WriteAllText(Path.Join(folder, "Journal"), Unfinished);
        // The folder itself is included, which on Unix keeps new files from being created in it.
        foreach (string place in Directory.GetFiles(folder).Append(folder))
            File.SetAttributes(place, File.GetAttributes(place) | FileAttributes.ReadOnly);

        using FolderLock? held = FolderLock.Take(folder);
        // The lock has to be really held even though its file was read-only.
        Assert.Null(FolderLock.Take(folder));
        Restart();
        Assert.Equal("3", Load("money"));
        Save("money", "4");
        // A finished journal must be gone, or the next start would find it again.
        Assert.Equal(("4", null), (OnDisk("money.copy"), OnDisk("Journal")));
    }

    [Fact]
    public void A_copy_that_could_not_be_read_at_the_start_is_nobody_elses_game()
    {
        Save("money", "2");
        string copy = Path.Join(folder, "money.copy");
        File.WriteAllText(copy, "1");       // a game that was killed between the two
        using (Hold(copy, FileMode.Open))
        {
            Restart();
            // The main file alone is enough for a start.
            Assert.Equal("2", Load("money"));
        }

        // Storage could not see the 1 in the copy at the start. It must not take it for another
        // game's now, but write over it.
        Save("money", "3");
        Assert.Equal("3", File.ReadAllText(copy));
    }

    [Fact]
    public void Once_somebody_has_played_on_elsewhere_no_frame_tries_to_save()
    {
        Save("money", "1");
        File.WriteAllText(Path.Join(folder, "money"), "9");
        Storage.Write("money", "2", static _ => { });
        Storage.Flush();
        // The first second and the flush get one-time allocations out of the way before the
        // measuring starts.
        GameLoop.RunSeconds(1);
        Storage.Flush();

        long before = GC.GetAllocatedBytesForCurrentThread();
        GameLoop.RunSeconds(1);
        // A frame that tried to save would allocate, so 0 bytes on this thread shows that none
        // did.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Whatever_this_game_itself_does_to_its_files_it_goes_on_saving()
    {
        Save("money", "1");
        // Bytes instead of text, and then a deleted file, change the folder in ways that the next
        // saves must recognise as their own doing.
        Storage.WriteBytes("money", [0, 255]);
        Save("jewels", "1");
        Storage.Delete("jewels");
        Save("money", "2");
        Assert.Equal(("2", null), (OnDisk("money"), OnDisk("jewels")));
    }

    [Fact]
    public void What_is_read_while_a_save_is_on_its_way_is_not_taken_for_somebody_elses()
    {
        // The two threads have to meet within some microseconds.
        const int Tries = 500;
        // A long file makes the read take longer and a meeting more likely.
        File.WriteAllText(Path.Join(folder, "jewels"), new string('1', 20_000));
        for (int i = 0; i < Tries; i++)
        {
            Storage.Write("money", $"{i}", static _ => { });
            GameLoop.RunFrame();
            // The wait grows from 0 to 9,980 spins, so the read falls on a different moment of the
            // save in each round.
            Thread.SpinWait(i * 20);
            Load("jewels");
            // Fails if the read took this game's own half-finished save for a foreign one.
            Assert.True(Storage.Flush());
            Restart();
        }
    }

    [Theory]
    [InlineData("money")]
    [InlineData("money", "money.copy")]
    [InlineData("Journal")]
    public void What_cannot_be_read_for_one_start_is_there_at_the_next(params string[] held)
    {
        Save("money", "1");
        if (held.Contains("Journal"))
            File.WriteAllText(Path.Join(folder, "Journal"), Unfinished);
        // What lies there now must be there afterwards, with nothing added or lost.
        string[] files = Directory.GetFiles(folder);

        FileStream[] unreadable = [.. held.Select(name => Hold(Path.Join(folder, name), FileMode.Open))];
        Restart();
        Load("money");
        Storage.Write("money", "0", static _ => { });
        Storage.Write("jewels", "0", static _ => { });
        // Storage doesn't know what the held files contain, so it may not write over them, not
        // even jewels, which doesn't exist yet.
        Assert.False(Storage.Flush());
        GameLoop.Quit();
        GameLoop.Reset();
        Array.ForEach(unreadable, static file => file.Dispose());

        Assert.Equal(files.Order(), Directory.GetFiles(folder).Order());
        Restart();
        // A journal that could not be read is finished at this start and gives 3. The 0 that was
        // refused must not turn up.
        Assert.Equal(held.Contains("Journal") ? "3" : "1", Load("money"));
        ErrorLog.Expect("can't be read now");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_journal_that_is_older_than_the_files_is_not_used(bool isOfEarlierVersion)
    {
        Save("money", "1");
        Save("jewels", "1");
        // Either way the journal wants to make both files 3, while the saves that follow bring
        // them to 4.
        string journal = isOfEarlierVersion ? Unfinished : CutSaveInTwo("3");
        Save("money", "4");
        Save("jewels", "4");

        File.WriteAllText(Path.Join(folder, "Journal"), journal);
        // The earlier form is recognised as old by its date, which therefore has to lie before
        // that of the files.
        if (isOfEarlierVersion)
            File.SetLastWriteTimeUtc(Path.Join(folder, "Journal"), new DateTime(2026, 1, 31));
        Restart();
        Assert.Equal(("4", "4", null), (Load("money"), Load("jewels"), OnDisk("Journal")));
        ErrorLog.Expect("It is older than the files");
    }

    [Fact]
    public void A_save_that_was_cut_off_is_finished_although_the_power_cut_has_damaged_a_file()
    {
        Save("money", "1");
        Save("jewels", "1");
        // Leaves money at 3 and jewels still at 1, with a journal that names both.
        string journal = CutSaveInTwo("3");
        GameLoop.Reset();
        // Written after the reset, so that the state on disk is exactly that of a power cut.
        // Jewels must then come from the journal and not from its older copy.
        File.WriteAllText(Path.Join(folder, "Journal"), journal);
        File.WriteAllText(Path.Join(folder, "jewels"), "\0\0\0");
        File.WriteAllText(Path.Join(folder, "jewels.copy"), "1");

        Storage.Folder = folder;
        Assert.Equal(("3", "3"), (Load("money"), Load("jewels")));
    }

    [Theory]
    [InlineData("a pipe")]
    [InlineData("an endless device")]
    [InlineData("gigabytes")]
    public async Task Whatever_lies_in_the_place_of_a_save_the_game_soon_has_its_copy(string thing)
    {
        // Pipes and devices of this kind can't be made on Windows.
        if (OperatingSystem.IsWindows() && thing != "gigabytes")
            return;
        Save("money", "1");
        GameLoop.Reset();
        // These are the files a start wants to read; money.copy is left as the only good one.
        foreach (string path in new[] { Path.Join(folder, "money"), Path.Join(folder, "Journal"), Lock })
        {
            File.Delete(path);
            // Reading a pipe that nobody writes to would wait forever, and /dev/zero has no end.
            if (thing == "a pipe")
                await Process.Start("mkfifo", path).WaitForExitAsync();
            else if (thing == "an endless device")
                File.CreateSymbolicLink(path, "/dev/zero");
            else
                MakeHuge(path);
        }

        // Runs on another thread with a limit, so that a game that hangs fails the test instead of
        // stopping it.
        await Task.Run(Start).WaitAsync(Patiently);
        ErrorLog.Take();

        void Start()
        {
            using FolderLock? held = FolderLock.Take(folder);
            Storage.Folder = folder;
            Assert.Equal("1", Load("money"));
            Save("money", "2");
            Assert.Equal("2", OnDisk("money"));
        }
    }

    /// <summary>
    /// Runs on the thread pool, so it acts even while the test's own thread is blocked in Flush or
    /// Quit.
    /// </summary>
    static Task Soon(Action act) => Task.Delay(TimeSpan.FromSeconds(0.3)).ContinueWith(_ => act(), TaskScheduler.Default);

    static FileStream Hold(string path, FileMode mode) => new(path, mode, FileAccess.ReadWrite, FileShare.None);

    static void MakeHuge(string path)
    {
        using FileStream file = File.Create(path);
        // 5 GiB without writing them. The L is needed because the number doesn't fit into an int.
        file.SetLength(5L << 30);
    }

    /// <summary>As a backup does it that is restored: the same file, but not the one that is locked.</summary>
    void ReplaceLock()
    {
        DateTime date = File.GetLastWriteTimeUtc(Lock);
        long length = new FileInfo(Lock).Length;
        // Deleting and creating gives another file under the same name; length and date are then
        // set to match the old one.
        File.Delete(Lock);
        File.WriteAllBytes(Lock, new byte[length]);
        File.SetLastWriteTimeUtc(Lock, date);
    }

    /// <summary>Gives the journal that is left when only one of two files gets to its place.</summary>
    string CutSaveInTwo(string text)
    {
        string blocked = Path.Join(folder, "jewels.new");
        // A folder in the place of jewels.new stops this file only, so money and the journal still
        // get written.
        Directory.CreateDirectory(blocked);
        Storage.Write("money", text, static _ => { });
        Storage.Write("jewels", text, static _ => { });
        Assert.False(Storage.Flush());
        Directory.Delete(blocked);
        return OnDisk("Journal")!;
    }

    void Restart()
    {
        // Makes Storage forget what it holds in memory, so that what follows is read from disk.
        GameLoop.Reset();
        Storage.Folder = folder;
    }

    string? OnDisk(string name) => File.Exists(Path.Join(folder, name)) ? File.ReadAllText(Path.Join(folder, name)) : null;

    static void Save(string name, string text)
    {
        // A failure is thrown and so shows its cause, where the assertion alone would only say
        // false.
        Storage.Write(name, text, failure => throw failure);
        Assert.True(Storage.Flush());
    }

    static string? Load(string name) => Storage.Read(name, static text =>
    {
        // Parsed only to throw on what is not JSON; the text itself is handed back unchanged.
        using var whole = System.Text.Json.JsonDocument.Parse(text);
        return text;
    });
}
