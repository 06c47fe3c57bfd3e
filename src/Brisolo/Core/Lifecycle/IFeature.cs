namespace Brisolo;

/// <summary>
/// The moments at which a feature of <see cref="GameFeatures"/> is called, in the order in which they come. A feature is
/// made anew with each game and implements only the moments it needs.
/// </summary>
public interface IFeature
{
    /// <summary>
    /// The saved game is incomplete without it: when it fails to load or to enter a stage, nothing is saved at all.
    /// Any other feature that fails to load only goes without its own <see cref="Save"/>.
    /// </summary>
    bool IsVital => false;

    /// <summary>Before the game starts: puts static state back to what it is in a new process.</summary>
    static virtual void Reset()
    {
    }

    /// <summary>Once, before any component wakes: reads what was saved. The features above it have loaded.</summary>
    void Load()
    {
    }

    /// <summary>The player comes to a stage, at the start and at every change. All components have woken.</summary>
    void EnterStage()
    {
    }

    /// <summary>A routine that starts with the first frame and runs through all changes of stage.</summary>
    Steps Run() => Steps.None;

    /// <summary>The stage can be seen and the player may walk: the moment for spawners, buttons and the guide.</summary>
    void OpenStage()
    {
    }

    /// <summary>Once, a frame after the first stage has opened: the moment for whatever opens by itself.</summary>
    void AfterStart()
    {
    }

    /// <summary>With every save: writes what the feature keeps.</summary>
    void Save()
    {
    }

    /// <summary>The stage is saved and about to go: lets go of everything in it. Called from the last feature to the first.</summary>
    void LeaveStage()
    {
    }
}
