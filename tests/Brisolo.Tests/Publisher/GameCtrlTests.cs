using Brisolo.Tests.Data;
using Rv;

namespace Brisolo.Tests.Publisher;

public sealed class GameCtrlTests : IDisposable
{
    readonly ContentFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("""{ "configs": [ { "channel": "def" } ] }""", 0)]
    [InlineData("""{ "configs": """, 1)]
    [InlineData("", 0)]
    [InlineData(null, 1)]
    public void The_start_goes_on_once_whatever_the_channel_file_holds(string? text, int complaints)
    {
        if (text != null)
            folder.Write("mygameconfig", text);
        int calls = 0;

        GameCtrl.inst.LoadGame(() => calls++);
        Assert.Equal(0, calls);
        GameLoop.RunSeconds(1);

        Assert.Equal(1, calls);
        List<string> errors = ErrorLog.Take();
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
}
