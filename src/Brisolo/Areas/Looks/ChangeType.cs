namespace Brisolo;

/// <summary>The floor around an upgrade pad. While the player stands on it, he is offered another look for the pad's station.</summary>
public sealed class ChangeType : Component
{
    public GradeArea Zone { get; set; } = null!;

    /// <summary>Where the button hovers, as seen from this floor: off the food, and off whoever stands here.</summary>
    public Vector3 ButtonPlace { get; set; }

    /// <summary>Nobody trades a premium look for a basic one, and nobody is distracted while he pays.</summary>
    public bool IsOffered =>
        Zone is { IsUpgrade: false, enterPlayer: false, Station: { grade: > 0, HasChoiceOfLooks: true } station } && !Facility.IsPremium(station.Look);

    static ChangeTypeUI Marker => GameFeatures.Get<ChangeTypeUI>();

    public void OpenChangeTypePopup()
    {
        if (IsOffered)
            UpgradeObjectView.Focus(Zone, uiManager.UpgradeObjectView.OpenChangeType);
    }

    protected override void OnTriggerEnter(Volume other)
    {
        if (PlayerSpot.IsPlayer(other))
            Marker.ChangeType = this;
    }

    protected override void OnTriggerLeave(Volume other)
    {
        if (PlayerSpot.IsPlayer(other) && Marker.ChangeType == this)
            Marker.ChangeType = null;
    }
}
