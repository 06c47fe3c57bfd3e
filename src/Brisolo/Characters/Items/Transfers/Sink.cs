namespace Brisolo;

/// <summary>Takes anything and keeps nothing: what lands here goes back to its pool.</summary>
/// <param name="mouth">Where items fly to.</param>
/// <param name="swallowed">Called after each of them.</param>
public sealed class Sink(SceneObject mouth, Action? swallowed = null) : Taker
{
    public override int RoomFor(ItemType kind) => int.MaxValue;

    protected override Landing Aim(Item item)
    {
        item.Object.Rotation = Quaternion.Identity;
        return new Landing(mouth.Position);
    }

    protected override void Receive(Item item)
    {
        item.PutAway();
        swallowed?.Invoke();
    }
}
