using Brisolo.Content;
using Rv;

namespace Brisolo.Tests.Publisher;

public sealed class GameCtrlTests : IDisposable
{
    readonly string shippedFolder = ContentFiles.Folder;
    readonly string folder = Directory.CreateTempSubdirectory("channel").FullName;
    readonly List<string> errors = [];

    public GameCtrlTests()
    {
        GameLoop.Reset();
        ContentFiles.Folder = folder;
        Log.Written += Listen;
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        ContentFiles.Folder = shippedFolder;
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("""{ "configs": [ { "channel": "def" } ] }""", 0)]
    [InlineData("""{ "configs": """, 1)]
    [InlineData("", 1)]
    [InlineData(null, 1)]
    public void The_start_goes_on_once_whatever_the_channel_file_holds(string? text, int complaints)
    {
        if (text != null)
            File.WriteAllText(Path.Combine(folder, "mygameconfig.json"), text);
        int calls = 0;

        GameCtrl.inst.LoadGame(() => calls++);
        Assert.Equal(0, calls);
        GameLoop.RunSeconds(1);

        Assert.Equal(1, calls);
        Assert.Equal(complaints, errors.Count);
        Assert.All(errors, error => Assert.Contains("mygameconfig.json", error));
    }

    [Fact]
    public void The_first_part_of_its_kind_stays()
    {
        GameCtrl first = GameCtrl.inst;
        var second = new SceneObject("Copy");
        second.Add<GameCtrl>();

        Assert.Equal("Rv.GameCtrl", first.Object.Name);
        Assert.Equal(first, GameCtrl.inst);
        Assert.True(second.IsDestroyed);
    }

    void Listen(LogLevel level, string text) => errors.Add(text);
}
