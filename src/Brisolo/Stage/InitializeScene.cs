using Vantrel.Core;

namespace Brisolo;

/// <summary>All that the boot scene does: it opens the loader, and tells it to load the game scene.</summary>
public sealed class InitializeScene : Component
{
    protected override void OnWake()
    {
        Loader.NextSceneIdx = GameScenes.Game;
        Scenes.Load("Loader");
    }
}
