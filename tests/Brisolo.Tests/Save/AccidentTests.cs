/*
 * Checks that progress survives damaged, missing, locked or outdated save files, and that the
 * player is told when it can't. Each test works on its own copy of a kept folder, with a game
 * already running from it. The usual path is to note Progress, end or kill the game, harm the
 * files, start again from the same folder and compare. ErrorLog holds what the game reported, and
 * the windows and the save sign show what the player got to see.
 */
using Brisolo.Game.Util;
using Brisolo.Save;
using Vantrel.Statics;
using Vantrel.Util;

namespace Brisolo.Tests.Save;

/// <summary>What may happen to the folder of a player who has played for a quarter of an hour.</summary>
public sealed class AccidentTests : IDisposable
{
    /// <summary>
    /// The plain names, as error messages give them; on disk these files carry the name in Base64.
    /// </summary>
    const string Stages = "InstanceSaveData", Purses = "StageMoneySave", Jewels = "JewelTokenSave";

    readonly SaveFolder folder = new();

    public AccidentTests()
    {
        folder.CopyKept("QuarterOfAnHour");
        Restaurant.Begin(folder.Path);
        GameLoop.RunSeconds(1);     // goals that have opened since that version are reached now
    }

    static GameManager Game => Singletons.gameManager;

    /// <summary>
    /// Read from the running game and compared by value, so it has to be noted before the game
    /// ends.
    /// </summary>
    static (long Money, long Jewels, int Level, int Goals) Progress =>
        (Game.Money, Game.Jewel, Game.CurInstanceData!.stageStarLevel, Game.StageFlowIndex.Sum());

    static bool IsLossShown => Singletons.uiManager.Windows.IsOpen<SaveLostView>();

    /// <summary>
    /// A label without a parent simply does not match the pattern.
    /// </summary>
    static bool IsSignShown => Scenes.FindAll<Label>().Any(static label => label.Object is { Parent.Name: "SaveSign", ActiveInHierarchy: true });

    /// <summary>What the player is told about a game that saves nothing more.</summary>
    static string? Message => Singletons.uiManager.Windows.Top is SaveStoppedView notice ? TextOf(notice, "Message") : null;

    public void Dispose() => folder.Dispose();

    /// <summary>
    /// Only the main file is spoilt, and its ".copy" is left to restore it from. "89O" ends in a
    /// letter, so it is no number.
    /// </summary>
    [Theory]
    [InlineData(Stages, null)]
    [InlineData(Stages, "")]
    [InlineData(Stages, "{}")]
    [InlineData(Stages, """{"0":{}}""")]
    [InlineData(Stages, """{"0":{"stageFlowIndex":"6;4;x"}}""")]
    [InlineData(Purses, null)]
    [InlineData(Purses, """{"Money_0":"89O"}""")]
    [InlineData(Jewels, """{"jewel":null, "token":"0"}""")]
    public void A_missing_empty_or_senseless_file_costs_nothing(string name, string? text)
    {
        // A change just before leaving: a copy that is one save behind would show up as a
        // difference.
        Game.Money += 1;
        Game.Jewel += 1;
        var left = Progress;
        GameLoop.Quit();
        Spoil(name.EncodeToBase64(), text);

        Restaurant.Begin(folder.Path);
        GameLoop.RunSeconds(1);
        Assert.Equal(left, Progress);
        // The one error must give the file's plain name, and the player sees no notice, as nothing
        // was lost.
        Assert.Contains(name, Assert.Single(ErrorLog.Take()), StringComparison.Ordinal);
        Assert.False(IsLossShown);
    }

    [Theory]
    [InlineData(Stages, "{}")]
    [InlineData(Purses, """{"Money_0":"89O"}""")]
    [InlineData(Jewels, "")]
    public void When_nothing_can_be_rescued_both_files_are_kept_and_the_player_is_told(string name, string text)
    {
        // The game has to be over first, or it could write good files over the spoilt ones.
        GameLoop.Quit();
        string file = name.EncodeToBase64();
        Spoil(file, text);
        Spoil(file + ".copy", text);

        Restaurant.Begin(folder.Path);
        Restaurant.RunUntil(() => IsLossShown, seconds: 15);
        Assert.Single(ErrorLog.Take());
        // Each spoilt file is found under its own name plus ".damaged", with its content
        // unchanged.
        Assert.All([".damaged", ".copy.damaged"], ending => Assert.Equal(text, folder[file + ending].DecodeFromBase64()));

        // The loss belongs to one start only, so the next one must not report it again.
        GameLoop.Quit();
        Restaurant.Begin(folder.Path);
        Assert.False(Storage.HasLostData);
    }

    [Theory]
    [InlineData(Stages)]
    [InlineData(Purses)]
    [InlineData(Jewels)]
    [InlineData("StaffRoomManager")]
    [InlineData("SEQUENTIALREWARDSBASE_DELIVERY")]
    [InlineData("Preferences")]
    public void Whoever_lost_a_file_and_its_copy_is_told_once_and_keeps_the_others(string name)
    {
        // Amounts above what a game without that file gives, so that its loss can be seen below.
        Game.Jewel = 7;
        Game.Money = 700;
        GameLoop.Quit();
        // Some files bear their plain name on disk and others the Base64 one; whichever exists is
        // taken.
        string file = Path.Join(folder.Path, folder.Has(name) ? name : name.EncodeToBase64());
        File.Delete(file);
        File.Delete(file + ".copy");

        Restaurant.Begin(folder.Path);
        Restaurant.RunUntil(() => IsLossShown, seconds: 15);
        Assert.Contains(name, Assert.Single(ErrorLog.Take()), StringComparison.Ordinal);
        // Money may drop only if the purses were lost, and jewels only if theirs were; for the
        // other names both sides are (false, false).
        Assert.Equal((name == Purses, name == Jewels), (Game.Money < 700, Game.Jewel < 7));

        folder.KillAndStart();
        Assert.False(Storage.HasLostData);
    }

    [Fact]
    public void A_folder_that_is_deleted_under_the_running_game_is_soon_as_it_was()
    {
        Game.Jewel = 7;
        GameLoop.RunFrame();
        Storage.Flush();
        var left = Progress;
        // Sorted, since the order of a dictionary's keys is not to be relied on.
        string[] files = [.. folder.Texts().Keys.Order()];

        Directory.Delete(folder.Path, recursive: true);
        GameLoop.RunSeconds(2);
        Storage.Flush();
        Assert.Equal(files, folder.Texts().Keys.Order());

        // A kill, not a quit, so no save on leaving can hide a file that came back incomplete.
        folder.KillAndStart();
        Assert.Equal(left, Progress);
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("zeroed")]
    [InlineData("a line longer")]
    public void Whatever_is_damaged_under_the_running_game_is_as_it_was_after_the_next_save(string damage)
    {
        GameLoop.RunFrame();
        // The cut keeps about half, rounded down to a multiple of four: 100 characters become 48.
        // Base64 comes in groups of four, so such a text can still be decoded and does not give
        // itself away.
        foreach ((string name, string text) in folder.Texts())
            folder[name] = damage == "cut" ? text[..(text.Length / 8 * 4)] : damage == "zeroed" ? new string('\0', text.Length) : text + "\r\n";
        // Only the jewels change, yet the other damaged files have to be whole again too.
        Game.Jewel = 7;
        GameLoop.RunFrame();
        var left = Progress;

        folder.KillAndStart();
        Assert.Equal(left, Progress);
        Assert.Empty(Directory.GetFiles(folder.Path, "*.damaged"));
    }

    [Theory]
    [InlineData("jewels")]
    [InlineData("a preference")]
    [InlineData("a feature's file")]
    [InlineData("a plain text")]
    public void Whichever_file_an_action_saves_all_that_it_paid_and_gave_outlives_a_kill(string saved)
    {
        var file = new SaveFile<Roster>("Roster");
        GameLoop.RunSeconds(2);
        // The save is asked for before the money, the level and the roster change. All of them
        // must still be on disk after the one frame below, so a save can't write merely what was
        // there when it was called.
        if (saved == "jewels")
            Game.Jewel += 3;
        else if (saved == "a preference")
            Preferences.SetBool("Hired", true);
        else if (saved == "a feature's file")
            file.Save();
        else
            FileIOUtil.Save("Note", "hired");
        Game.Money -= 700;
        Game.PlayerMaxCountLevel = 2;
        file.Value.hired.Add(4);
        var left = Progress;
        GameLoop.RunFrame();

        // Starts from the folder without a quit, and stops as soon as the restaurant stands,
        // before play can alter the figures.
        Restaurant.Enter(folder.Path);
        Assert.Equal((left, 2), (Progress, Game.PlayerMaxCountLevel));
        Assert.Equal([4], new SaveFile<Roster>("Roster").Value.hired);
    }

    [Fact]
    public void While_saving_fails_the_player_knows_it_and_he_loses_nothing_once_it_works_again()
    {
        Assert.Equal((false, LocaleKey.EXIT_TEXT.Locale()), (IsSignShown, QuestionOnLeaving()));
        // Finishes pending writes, so that the folder is complete when it is moved.
        Storage.Flush();
        string aside = folder.Path + "-aside";
        Directory.Move(folder.Path, aside);
        // A file that bears the folder's name makes every write into the folder fail.
        File.WriteAllText(folder.Path, "a file where the folder should be");
        long jewels = Game.Jewel += 7;
        GameLoop.RunFrame();
        bool isSaved = Storage.Flush();
        GameLoop.RunSeconds(4);
        (bool, string) shown = (IsSignShown, QuestionOnLeaving());
        // The findings are kept in variables and the folder is put back before the first
        // assertion, so that a failing test still leaves it in its place.
        Storage.Flush();
        File.Delete(folder.Path);
        Directory.Move(aside, folder.Path);

        Assert.False(isSaved);
        Assert.NotEmpty(ErrorLog.Take());
        Assert.Contains(Scenes.FindAll<Label>(), static label => label.PlainText == LocaleKey.SAVE_FAILED.Locale());
        Assert.Equal((true, LocaleKey.EXIT_UNSAVED.Locale()), shown);

        // Time for the game to try again by itself, after which the sign and the warning on
        // leaving must be gone.
        GameLoop.RunSeconds(6);
        Storage.Flush();
        GameLoop.RunFrame();
        Assert.Equal((false, LocaleKey.EXIT_TEXT.Locale()), (IsSignShown, QuestionOnLeaving()));
        folder.KillAndStart();
        Assert.Equal(jewels, Game.Jewel);
    }

    [Fact]
    public void Whoever_has_played_on_elsewhere_is_told_and_goes_on_from_there()
    {
        GameLoop.Quit();
        Dictionary<string, string> before = folder.Texts();
        Restaurant.Begin(folder.Path);
        Game.Jewel = 70;
        GameLoop.Quit();
        Dictionary<string, string> elsewhere = folder.Texts();
        // Back to the older state, so the next game knows nothing of the 70 jewels.
        folder.Fill(before);
        Restaurant.Begin(folder.Path);

        Storage.Flush();
        // The newer file turns up under the running game. The change to 7 then calls for a save,
        // which has to be refused, or it would wipe out the 70.
        folder[Jewels.EncodeToBase64()] = elsewhere[Jewels.EncodeToBase64()];
        Game.Jewel = 7;
        Assert.False(Storage.Flush());
        Restaurant.RunUntil(() => Message == LocaleKey.PLAYED_ELSEWHERE.Locale() && IsSignShown, seconds: 15);
        GameLoop.Quit();
        ErrorLog.Expect("Somebody else has played on");

        Restaurant.Begin(folder.Path);
        Assert.Equal(70, Game.Jewel);
    }

    [Fact]
    public void Whoever_has_saves_that_cannot_be_read_now_is_told_and_finds_them_at_the_next_start()
    {
        var left = Progress;
        GameLoop.Quit();
        // The file is sound but held open without sharing, so the game can't read it until this
        // block ends.
        using (new FileStream(Path.Join(folder.Path, Stages.EncodeToBase64()), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            Restaurant.Begin(folder.Path);
            Restaurant.RunUntil(() => Message == LocaleKey.LOAD_FAILED.Locale(), seconds: 15);
            // Must not reach the folder, since a game that could not load its saves may not write
            // over them.
            Game.Jewel = 0;
            GameLoop.Quit();
            ErrorLog.Expect("can't be read now");
        }

        Restaurant.Begin(folder.Path);
        GameLoop.RunSeconds(1);
        Assert.Equal(left, Progress);
    }

    /// <summary>
    /// Opens the dialog, gives it a frame to set its text and closes it again, so each call also
    /// moves the game on by a frame.
    /// </summary>
    static string QuestionOnLeaving()
    {
        Rv.ExitDialog question = Singletons.uiManager.Windows.Open<Rv.ExitDialog>()!;
        GameLoop.RunFrame();
        string text = TextOf(question, "Text");
        question.Close();
        return text;
    }

    static string TextOf(Window window, string name) => window.Object.GetAllInChildren<Label>().First(label => label.Object.Name == name).PlainText;

    /// <summary>
    /// Takes the name as it is on disk and the text in plain form, which is encoded here; null
    /// deletes the file.
    /// </summary>
    void Spoil(string file, string? text)
    {
        if (text == null)
            File.Delete(Path.Join(folder.Path, file));
        else
            folder[file] = text.EncodeToBase64();
    }

    sealed class Roster
    {
        /// <summary>
        /// The 4 that the test hires lies within these bounds.
        /// </summary>
        [Within(0, 9)]
        public List<int> hired = [];
    }
}
