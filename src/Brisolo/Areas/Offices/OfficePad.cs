namespace Brisolo;

/// <summary>Builds an office, which then shows what it has to offer.</summary>
public abstract class OfficePad : BuildPad
{
    bool isVisited;

    protected abstract Office Office { get; }

    /// <summary>Whether the new office opens its panel unasked.</summary>
    protected virtual bool ShowsOffice => true;

    protected sealed override SceneObject Built => Office.Object;

    protected override void OnStepOn() => isVisited = true;

    protected override void OnFilled()
    {
        base.OnFilled();
        uiManager.Upgrades.ShowButtons();

        // A cheat builds from afar, and opens nothing.
        if (isVisited && ShowsOffice)
            Office.Invite(isJustBuilt: true);
    }
}
