using Zt;

namespace Rv;

/// <summary>A button that leads to the publisher's other games. Only one shop has such a page; elsewhere it is hidden.</summary>
public sealed class MoreGame : Component
{
    public Button _moreGame = null!;

    protected override void OnWake()
    {
        _moreGame.Clicked += OpenPage;
        ShowWhereThereIsAPage();
    }

    protected override void OnStart() => ShowWhereThereIsAPage();

    static void OpenPage()
    {
        Log.Info("更多精彩");
        PayManager.Instance?.OpenMoreGame();
    }

    void ShowWhereThereIsAPage() => _moreGame.Object.Active = GameTest.isOppoChanel;
}
