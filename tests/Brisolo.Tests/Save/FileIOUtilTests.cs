/*
 * Pins how FileIOUtil encodes texts, writes them and recovers them, with a SaveFolder of its own
 * for each test. Files are read raw and spoiled through the folder's indexer, while Save and Load
 * run the code under test. Errors that a test provokes are matched with ErrorLog.Expect.
 */
using Brisolo.Game.Util;

namespace Brisolo.Tests.Save;

public sealed class FileIOUtilTests : IDisposable
{
    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Names_and_texts_are_encoded()
    {
        FileIOUtil.Save("abc", "abc");

        // The text becomes UTF-16 little-endian bytes and then Base64: "abc" is 61 00 62 00 63 00,
        // which gives YQBiAGMA, here both as file name and as content.
        Assert.Equal("YQBiAGMA", folder["YQBiAGMA"]);
        Assert.Equal("abc", FileIOUtil.Load("abc"));
        Assert.Equal("", FileIOUtil.Load("never saved"));
    }

    [Fact]
    public void An_empty_text_stays_empty_even_when_there_was_another_before()
    {
        FileIOUtil.Save("abc", "{}");
        FileIOUtil.Save("abc", "");

        Assert.Equal("", FileIOUtil.Load("abc"));
        Assert.False(folder.Has("YQBiAGMA.damaged"));
    }

    [Fact]
    public void Saves_that_are_waited_for_end_when_the_newest_text_is_on_the_disk()
    {
        Task[] saves = [FileIOUtil.SaveDataAsync("abc", "old"), FileIOUtil.SaveDataAsync("abc", "abc")];
        // Neither save may end before the flush and the next frame.
        Assert.DoesNotContain(saves, save => save.IsCompleted);

        Storage.Flush();
        GameLoop.RunFrame();
        Assert.All(saves, save => Assert.True(save.IsCompletedSuccessfully));
        Assert.Equal("YQBiAGMA", folder["YQBiAGMA"]);
    }

    [Fact]
    public void A_save_that_is_waited_for_fails_when_the_disk_refuses()
    {
        // A directory under the name of the file makes the write fail.
        Directory.CreateDirectory(Storage.PathOf("YQBiAGMA"));
        Task save = FileIOUtil.SaveDataAsync("abc", "abc");

        Storage.Flush();
        GameLoop.RunFrame();
        Assert.IsType<IOException>(save.Exception?.InnerException);
        ErrorLog.Expect("파일 저장 실패");
        Directory.Delete(Storage.PathOf("YQBiAGMA"));
    }

    // Cut in the right place, a text is still good Base64: only its missing end gives it away.
    [Theory]
    [InlineData(20)]
    [InlineData(17)]
    [InlineData(0)]
    public void A_cut_file_never_counts_as_missing(int length)
    {
        FileIOUtil.Save("abc", "{\"Money_0\":\"1500\"}");
        // The 18 characters make 48 in Base64; 20 is a whole number of groups of four, 17 is not.
        folder["YQBiAGMA"] = folder["YQBiAGMA"][..length];

        Assert.Equal("{\"Money_0\":\"1500\"}", FileIOUtil.Load("abc"));
        Assert.Equal(length, folder["YQBiAGMA.damaged"].Length);
        ErrorLog.Expect("Its copy is used");
    }
}
