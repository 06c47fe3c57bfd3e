namespace Brisolo;

/// <summary>Builds the car park.</summary>
public sealed class ParkingArea : BuildPad
{
    public Parking parking = null!;

    protected override SceneObject Built => parking.Object;
}
