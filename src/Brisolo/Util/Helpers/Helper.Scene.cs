/*
 * Gives callers one place for flights, appearing, effector points, layers, paths and colours, and
 * leaves the work to the classes behind it. The effector methods form a chain: world and viewport
 * points become screen points, and the screen version turns those into canvas points before the
 * effector gets them. Layer names likewise become numbers and go to the overload that takes a
 * number.
 */
using Vantrel.UI;
using Vantrel.Util;

namespace Common;

/// <summary>Forwards: moving things in the scene, and asking about it.</summary>
public static partial class Helper
{
    /// <summary>
    /// The timer is the length of the flight in seconds; at zero or less the thing is put on the
    /// target in a single step. The callback is left out if the thing is destroyed on the way.
    /// </summary>
    public static void Parabola(SceneObject thing, Vector3 targetPos, float timer, float height, bool look = false, Action? callback = null) =>
        ArcFlights.Throw(thing, targetPos, timer, height, look, callback, inWorld: true);

    /// <summary>
    /// The target is in the parent's space and is converted anew at each step, so the arc moves
    /// along with a moving parent. A thing without a parent flies in world space.
    /// </summary>
    public static void LocalParabola(SceneObject thing, Vector3 targetPos, float timer, float height, bool look = false, Action? callback = null) =>
        ArcFlights.Throw(thing, targetPos, timer, height, look, callback, inWorld: false);

    public static void CreateAnimationY(SceneObject thing, float power) => Appearing.Rise(thing, power);

    public static void UnlockFloorAnimation(SceneObject floor) => Appearing.Lift(floor);

    public static void DisableAnimation(SceneObject thing) => Appearing.Shrink(thing);

    public static Steps ShowPopup(CanvasGroup? group, SceneObject contents, Curve curve) => Appearing.ShowPopup(group, contents, curve);

    public static Steps Co_ChangeCanvasAlpha(CanvasGroup group, float beginAlpha, float endAlpha, float duration) =>
        Appearing.Fade(group, beginAlpha, endAlpha, duration);

    public static Steps Co_ChangeScale(SceneObject thing, Curve curve, Vector3 beginScale, Vector3 endScale, float duration) =>
        Appearing.Scale(thing, curve, beginScale, endScale, duration);

    /// <summary>
    /// Expects screen coordinates, not canvas ones; without an effector nothing happens.
    /// </summary>
    public static void CurrencyEffectorSetSpreadPoint(CurrencyEffector? effector, Vector2 onScreen) =>
        effector?.SetSpreadPoint_FromUI(Screen.ToCanvas(onScreen));

    public static void CurrencyEffectorSetSpreadPoint_WorldToScreen(CurrencyEffector? effector, Vector3 inWorld, Camera? camera = null) =>
        CurrencyEffectorSetSpreadPoint(effector, ScreenPoints.OfWorld(inWorld, camera));

    public static void CurrencyEffectorSetSpreadPoint_ViewPortToScreen(CurrencyEffector? effector, Vector2 inViewport) =>
        CurrencyEffectorSetSpreadPoint(effector, ScreenPoints.OfViewport(inViewport));

    public static void CurrencyEffectorSetAbsorbPoint(CurrencyEffector? effector, Vector2 onScreen) =>
        effector?.SetAbsorbPoint_FromUI(Screen.ToCanvas(onScreen));

    public static void CurrencyEffectorSetAbsorbPoint_WorldToScreen(CurrencyEffector? effector, Vector3 inWorld, Camera? camera = null) =>
        CurrencyEffectorSetAbsorbPoint(effector, ScreenPoints.OfWorld(inWorld, camera));

    public static void CurrencyEffectorSetAbsorbPoint_ViewPortToScreen(CurrencyEffector? effector, Vector2 inViewport) =>
        CurrencyEffectorSetAbsorbPoint(effector, ScreenPoints.OfViewport(inViewport));

    /// <summary>
    /// Without a point the pointer's present position is used; Vector2.Zero counts as a real point.
    /// </summary>
    public static bool IsPointerOverUIObject(Vector2? onScreen = null) => ScreenPoints.IsOnInterface(onScreen ?? Input.Pointer.Position);

    /// <summary>
    /// Sets the layer of this one object and leaves its children alone; a missing object is passed
    /// over.
    /// </summary>
    public static void ChangeLayer(SceneObject? thing, int layer) => thing.OrNull()?.Layer = layer;

    public static void ChangeLayer(SceneObject? thing, string layer) => ChangeLayer(thing, Layers.NumberOf(layer));

    public static void ChangeLayerRecursively(SceneObject? thing, int layer) => ObjectUtil.ChangeLayerWithAllChilds(thing, layer);

    public static void ChangeLayerRecursively(SceneObject? thing, string layer) => ChangeLayerRecursively(thing, Layers.NumberOf(layer));

    /// <summary>
    /// The agent supplies only the start and the areas it may walk on; it is given no destination
    /// here.
    /// </summary>
    public static bool CheckPath(NavAgent agent, Vector3 target) => Navigation.HasCompletePath(agent.Object.Position, target, agent.AreaMask);

    public static Color HexColor(string hexCode, float? a = null) => ColorExtensions.Parse(hexCode, a);
}
