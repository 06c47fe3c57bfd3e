namespace Rv;

/// <summary>Keeps the message advert away while a panel is open.</summary>
public sealed class CloseLoadMsgStatus : Component
{
    bool showingH;
    bool myShowLoadMsg;

    protected override void OnEnable()
    {
        (showingH, myShowLoadMsg) = (AD.isShowingH, AD.isLoadMsgOpened);
        AD.CloseLoadMsg();
    }

    protected override void OnDisable()
    {
        if (!myShowLoadMsg)
            return;
        Log.Info("物体名称===003》" + Object.Name);
        AD.ShowLoadMsg(showingH);
    }
}
