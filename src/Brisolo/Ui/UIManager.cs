/*
 * Registers itself for global use on waking, then gives the camera a condition that holds while
 * any popup is listed, and tells the popups' names as state.
 */
using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What lies on the screen around the restaurant.</summary>
public sealed partial class UIManager : Singleton<UIManager>, ITellsState
{
    readonly List<SceneObject> openPopups = [];

    public int OpenPopupCount => openPopups.Count;

    protected override void OnWake() => Singletons.uiManager = Instance;

    protected override void OnStart() => Singletons.followCamera.AddCover(() => OpenPopupCount > 0);

    void ITellsState.TellState(JsonObject state) => state["popups"] = new JsonArray([.. openPopups.Select(popup => popup.Name)]);
}
