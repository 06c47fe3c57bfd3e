using Vantrel.Liftdeck.Ads;

namespace Brisolo;

/// <summary>A gift that lends the cook the ride that floats over it.</summary>
public sealed class MoveSpeedBoostArea : BoostArea
{
    public override ADObject Kind => ADObject.MoveSpeed;

    public override EPlacement Placement => BoostKind.PlayerMoveSpeed.Placement;

    protected override string InfoText => BoostKind.PlayerMoveSpeed.PercentText;

    public override void Grant() => gameManager.PlayerMoveSpeedBoostOn(gameManager.BoostTime, ItemKind);
}
