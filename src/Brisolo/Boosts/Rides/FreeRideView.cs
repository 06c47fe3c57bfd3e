namespace Brisolo;

/// <summary>
/// The one free trial. Nobody asked for this sheet, and other windows wait behind it: it leaves by itself. That is no
/// answer, and <see cref="Segway"/> offers the trial again.
/// </summary>
public sealed class FreeRideView : RideView
{
    const float SecondsShown = 20;

    Slider time = null!;

    public override bool CanOpen => gameManager.Segway.IsTrialFree;

    protected override void Build()
    {
        base.Build();
        CloseButton.OnClick(gameManager.Segway.EndFreeOffer);
    }

    protected override OfferButton AddTakeButton(SceneObject body)
    {
        time = body.AddGauge("Time");
        time.Object.Wide().GetOrAdd<UiRect>().Sized(0, TextSizes.Small);
        return OfferButton.Free(body, "RideGetButton");
    }

    protected override void OnOpen()
    {
        Show(gameManager.Segway.FreeSeconds);
        time.Value = 1;
    }

    protected override void OnFrame()
    {
        if (uiManager.Windows.Top == this)
            time.Value -= Clock.Delta / SecondsShown;
        if (time.Value <= 0)
            Close();
    }

    protected override void Take()
    {
        gameManager.Segway.SegwayFreeExperience();
        Close();
    }
}
