using static Brisolo.Tests.Restaurant;

namespace Brisolo.Tests.Events;

public sealed class LuckyDrawTests : IRealEventService
{
    const string Everything = "Init CheckNetwork Open OpenAtAppOpen";

    readonly List<string> calls = [];

    bool IRealEventService.IsOpen => false;

    [Theory]
    [InlineData("RE_USE=1 RE_MV=1.0.9 USPATH_A=a", " US\n", 1, Everything)]
    [InlineData("RE_USE=1 RE_MV=1.2 USPATH_A=a", "US", 1, Everything)]
    [InlineData("RE_USE=1 RE_MV=1.2.0 USPATH_A=0", "US", 1, Everything)]
    [InlineData("RE_USE=1 RE_MV=1.2.0 USPATH_A=a", "US", 1, "")]
    [InlineData("RE_USE=1", "CA", 1, "")]
    [InlineData("RE_USE=1", null, 1, "")]
    [InlineData("RE_USE=2", "US", 0, "")]
    public void It_opens_only_with_its_switch_in_its_country_and_in_a_version_that_is_new_enough(string switches, string? country, int questions, string wanted)
    {
        Open(switches.Split(' '));
        GameManager game = Singletons.gameManager;
        int asked = 0;
        (RealEventManager.Service, Common.WebRequest.CountrySource) = (this, Answer);
        Routine early = game.StartRoutine(game.OpenRealEvent());
        GameLoop.RunSeconds(0.5f);
        Assert.False(early.IsDone || RealEventManager.IsCheckEnableRealEvent);

        game.StartRoutine(game.CheckEnableRealEvent());
        GameLoop.RunSeconds(0.5f);
        game.StartRoutine(game.CheckFirstOpenRealEvent());
        GameLoop.RunSeconds(0.5f);

        Assert.Equal(wanted.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(), calls.Order());
        Assert.Equal((questions, true), (asked, early.IsDone));

        string? Answer()
        {
            asked++;
            return country;
        }
    }

    Steps IRealEventService.Init() => Note("Init");

    Steps IRealEventService.CheckNetwork() => Note("CheckNetwork");

    Steps IRealEventService.OpenAtAppOpen() => Note("OpenAtAppOpen");

    Steps IRealEventService.Open(bool isCheckInit) => Note("Open");

    async Steps Note(string call)
    {
        calls.Add(call);
        return;
    }
}
