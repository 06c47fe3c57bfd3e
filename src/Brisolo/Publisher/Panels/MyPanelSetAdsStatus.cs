/*
 * When the panel is enabled it notes which adverts are open, then places the message advert,
 * starts the plaque and closes the HuTui advert, as the public switches ask. When it is disabled
 * it uses those notes to undo the message and HuTui changes.
 */
namespace Rv;

/// <summary>Arranges the adverts round a panel while it is open, and puts them back when it closes.</summary>
public sealed class MyPanelSetAdsStatus : Component
{
    const float PlaqueDelay = 1.25f;    // real seconds

    public bool showLoadMsg;
    public bool showLoadMsgLow;
    public bool showPlaque;
    public bool delayPlaque;
    public string plaqueNameStr = "";
    public bool CloseHuTui = true;

    bool myShowLoadMsg;
    bool hasMovedLoadMsg;
    bool closeHuTuiStatus;

    protected override void OnEnable()
    {
        if (showLoadMsg)
            PlaceLoadMsg();
        if (showPlaque || delayPlaque)
            StartRoutine(ShowPlaque());
        // True only if the advert was open before, so closing the panel never opens one that was
        // not there.
        closeHuTuiStatus = CloseHuTui && AD.isHutuiOpened;
        if (!closeHuTuiStatus)
            return;
        AD.CloseHutui();
        Log.Trace("============================>CloseHutui=" + Object.Name);
    }

    protected override void OnDisable()
    {
        // Drops a plaque that is still waiting, as when the panel closes within the delay.
        StopAllRoutines();
        if (showLoadMsg)
            PutLoadMsgBack();
        if (!closeHuTuiStatus)
            return;
        Log.Trace("============================>ShowHutui=" + Object.Name);
        AD.ShowHutui();
    }

    void PlaceLoadMsg()
    {
        myShowLoadMsg = AD.isLoadMsgOpened;
        // The advert is open but at the wrong height: shown high while low is wanted, or low while
        // high is wanted.
        hasMovedLoadMsg = myShowLoadMsg && AD.isShowingH == showLoadMsgLow;
        if (hasMovedLoadMsg)
            AD.CloseLoadMsg();
        if (!AD.isLoadMsgOpened)
            AD.ShowLoadMsg(isHigh: !showLoadMsgLow);
    }

    void PutLoadMsgBack()
    {
        // An advert that already stood at the wanted height is left alone. One that was moved goes
        // back to the opposite height, hence showLoadMsgLow as isHigh.
        if (!myShowLoadMsg || hasMovedLoadMsg)
            AD.CloseLoadMsg();
        if (hasMovedLoadMsg)
            AD.ShowLoadMsg(isHigh: showLoadMsgLow);
    }

    async Steps ShowPlaque()
    {
        await (delayPlaque ? Wait.RealSeconds(PlaqueDelay) : Wait.NextFrame);
        if (plaqueNameStr.Length == 0)
            Log.Error("============================>广告名称为空");
        else
            AD.OpenPlaque(plaqueNameStr);
    }
}
