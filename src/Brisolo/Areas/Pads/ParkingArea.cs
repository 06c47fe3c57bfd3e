namespace Brisolo;

/// <summary>Builds the car park.</summary>
public sealed class ParkingArea : BuildPad
{
    public Parking parking = null!;

    /// <summary>Unlike other pads, it asks no switch.</summary>
    public override bool IsPaidByVideo => IsADArea && adObject.Exists();

    protected override SceneObject Built => parking.Object;
}
