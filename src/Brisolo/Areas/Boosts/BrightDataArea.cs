namespace Brisolo;

/// <summary>The invitation to share data, as it lies on the floor. Only <see cref="DataSharing"/> shows it.</summary>
public sealed class BrightDataArea : FloorGift
{
    protected override void OpenOffer() => uiManager.Windows.Open<DataSharingView>();

    // Its window holds the cook, and is closed by an answer.
    protected override void CloseOffer()
    {
    }
}
