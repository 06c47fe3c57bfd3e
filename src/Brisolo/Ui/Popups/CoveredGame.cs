namespace Brisolo;

/// <summary>Switches off what the open windows cover, and on again. It touches only what changes: cut scenes use the same switches.</summary>
sealed class CoveredGame
{
    internal Covers Covered { get; private set; }

    internal void Cover(Covers wanted)
    {
        // The doors of a transition must not hang half open because the game under them stands still.
        if (transitionManager is { isTransitioning: true })
            wanted &= ~Covers.Time;
        Covers changed = Covered ^ wanted;
        Covered = wanted;
        if (changed.Has(Covers.Hud))
            uiManager.Places.ShowEdges(IsFree(Covers.Hud));
        if (changed.Has(Covers.Purses))
            uiManager.Places.ShowPurses(IsFree(Covers.Purses));
        if (changed.Has(Covers.Camera))
        {
            followCamera.Object.Get<Camera>()?.Enabled = IsFree(Covers.Camera);
            HudPlaces.ShowJoystick(IsFree(Covers.Camera));
        }

        if (changed.Has(Covers.Light))
            gameManager.ActiveMainLight(IsFree(Covers.Light));
        if (changed.Has(Covers.Time))
            Rv.GamePause.Set(this, isPaused: !IsFree(Covers.Time));
    }

    /// <summary>The scene ends, and the clock is the only thing that outlives it.</summary>
    internal void LetTimeRun() => Rv.GamePause.Set(this, isPaused: false);

    bool IsFree(Covers part) => (Covered & part) == 0;
}
