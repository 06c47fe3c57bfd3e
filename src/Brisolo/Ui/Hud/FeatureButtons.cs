namespace Brisolo;

/// <summary>Which features have unlocked their button, for those that have no button on the screen yet.</summary>
public sealed class FeatureButtons
{
    public bool IsRouletteOpen { get; internal set; }

    public bool IsDeliveryOpen { get; internal set; }

    public bool IsInviteOpen { get; internal set; }
}
