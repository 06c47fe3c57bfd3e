namespace Game.Staff;

/// <summary>Rations one button: a use is counted only when it has really happened.</summary>
/// <param name="adDrawAction">Shows a video, and calls what it is given once that has brought something.</param>
/// <param name="freeDrawAction">False when it was refused.</param>
public sealed class ConditionalAd(ConditionalAdModel model, Action<Action> adDrawAction, Func<bool> freeDrawAction)
{
    /// <summary>Once a second, and after each use.</summary>
    public event Action? Ticked;

    public ConditionalAdModel Model => model;

    public bool CanFreeDraw() => model.CanFreeDraw();

    public void OnAdAction()
    {
        if (model.GetStatus() != EConditionAdState.Ready)
            return;
        if (!model.CanFreeDraw())
            adDrawAction(OnAdActionCallBack);
        else if (freeDrawAction())
            OnAdActionCallBack();
    }

    public async Steps FlowTimer()
    {
        while (true)
        {
            model.GetStatus();
            Ticked?.Invoke();
            await Yielders.WaitForSeconds(1);
        }
    }

    void OnAdActionCallBack()
    {
        model.Play();
        Ticked?.Invoke();
    }
}
