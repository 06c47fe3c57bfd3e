namespace Brisolo;

/// <summary>Builds an office, which then shows what it has to offer.</summary>
public abstract class OfficePad : BuildPad
{
    bool isVisited;

    protected abstract Office Office { get; }

    protected sealed override SceneObject Built => Office.Object;

    protected override void OnStepOn() => isVisited = true;

    protected override void OnFilled()
    {
        base.OnFilled();
        Singletons.uiManager.Upgrades.ShowButtons();

        // A cheat builds from afar, and opens nothing.
        if (isVisited)
            Office.Invite(isJustBuilt: true);
    }
}
