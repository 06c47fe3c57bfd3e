using Zt;

namespace Rv;

/// <summary>Puts the desktop's stand-in behind the bridge. A build for a phone would connect the real thing here.</summary>
public static class PublisherLayer
{
    public static StandIn StandIn { get; private set; } = new();

    /// <summary>Begins anew, with nothing left of an earlier game in this process.</summary>
    public static void Reset()
    {
        StandIn = new StandIn
        {
            PlayVideo = VideoCard.Play,
            ReadConfigValue = static key => key == GameCtrl.OnlineRewardKey ? GameCtrl.inst.channelConfig.zdcp : "",
        };
        Java.Connect(StandIn);
        WebRequest.Network = null;
        GameTest.Reset();
        AD.Reset();
        MyGameTj.Reset();
        GamePause.Reset();
        Wechat.Reset();
    }
}
