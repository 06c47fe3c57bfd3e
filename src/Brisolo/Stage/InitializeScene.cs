using Vantrel.Core;

namespace Brisolo;

/// <summary>All that the boot scene does: it sends the loading screen on its way to the restaurants.</summary>
public sealed class InitializeScene : Component
{
    protected override void OnWake()
    {
        Loader.NextSceneIdx = GameScenes.Game;
        Scenes.Load("Loader");
    }
}
