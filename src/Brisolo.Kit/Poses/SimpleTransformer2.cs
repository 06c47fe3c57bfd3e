namespace Vantrel.Util.SimpleTF;

/// <summary>
/// Moves things between poses that are marked in the scene, along curves; both are asked for by key. A change that can't
/// be made is logged and counts as done at once, so that nobody waits for it. Bows and shakes are in SimpleTransformer2.Paths.cs.
/// </summary>
public sealed partial class SimpleTransformer2 : Component
{
    const EOption AllChannels = EOption.Position | EOption.Rotation | EOption.Scale;

    readonly Dictionary<string, SceneObject> _infoSet = [];
    readonly Dictionary<string, Curve> _curveSet = [];

    [Flags]
    public enum EOption
    {
        Position = 1,
        Rotation = 2,
        Scale = 4,
    }

    /// <summary>A later pose with the same key takes the place of the earlier one.</summary>
    public void AddPose(SimpleTransformInfo marker) => _infoSet[marker.Key] = marker.Object;

    public void AddCurve(string key, Curve curve) => _curveSet[key] = curve;

    public SceneObject? GetTransform(string? key) => string.IsNullOrEmpty(key) ? null : _infoSet.GetValueOrDefault(key).OrNull();

    public Vector3 GetPosition(string? key) => GetTransform(key)?.Position ?? default;

    public Vector3 GetRotation(string? key) => GetTransform(key)?.Angles ?? default;

    public Vector3 GetScale(string? key) => GetTransform(key)?.LocalScale ?? default;

    public Curve? GetCurve(string? key) => string.IsNullOrEmpty(key) ? null : _curveSet.GetValueOrDefault(key);

    public void ChangeImmediate(SceneObject? target, EOption option, string endKey)
    {
        string? fault = !target.Exists() ? NoTarget
            : string.IsNullOrEmpty(endKey) ? "변경할 정보의 키가 없습니다."
            : GetTransform(endKey) == null ? $"해당 키의 정보를 찾을 수 없습니다. key: {endKey}"
            : null;
        if (!Refuses(nameof(ChangeImmediate), fault, null))
            Placement.Of(GetTransform(endKey)!).ApplyTo(target!, option);
    }

    /// <summary>From where the target is now. <paramref name="isClamped"/> keeps a curve that swings over from taking it beyond the poses.</summary>
    public Routine? Change(SceneObject? target, EOption option, float duration, string endKey, string curveKey, Action? doneCallback, bool isClamped) =>
        Refuses(nameof(Change), FaultIn(target, curveKey, (End, endKey)) ?? FaultIn(option), doneCallback)
            ? null
            : StartRoutine(Co_Change(
                target!, option, duration, Placement.Of(target!), GetTransform(endKey)!, GetCurve(curveKey)!, doneCallback, isClamped));

    public Routine? Change(
        SceneObject? target, EOption option, float duration, string beginKey, string endKey, string curveKey, Action? doneCallback, bool isClamped) =>
        Refuses(nameof(Change), FaultIn(target, curveKey, (Begin, beginKey), (End, endKey)) ?? FaultIn(option), doneCallback)
            ? null
            : StartRoutine(Co_Change(
                target!, option, duration, Placement.Of(GetTransform(beginKey)!), GetTransform(endKey)!, GetCurve(curveKey)!, doneCallback, isClamped));

    // The end is read anew in every frame: a marker that moves is followed.
    static async Steps Co_Change(
        SceneObject target, EOption option, float duration, Placement start, SceneObject end, Curve curve, Action? doneCallback, bool isClamped)
    {
        for (float timer = 0; timer < duration; timer += Clock.Delta)
        {
            float share = curve.At(timer / duration);
            start.Toward(Placement.Of(end), isClamped ? Math.Clamp(share, 0, 1) : share).ApplyTo(target, option);
            await Wait.NextFrame;
        }

        Placement.Of(end).ApplyTo(target, option);
        doneCallback?.Invoke();
    }

    readonly record struct Placement(Vector3 Position, Quaternion Rotation, Vector3 Scale)
    {
        internal static Placement Of(SceneObject thing) => new(thing.Position, thing.Rotation, thing.LocalScale);

        internal Placement Toward(Placement end, float share) =>
            new(Vector3.Lerp(Position, end.Position, share), Quaternion.Lerp(Rotation, end.Rotation, share), Vector3.Lerp(Scale, end.Scale, share));

        internal void ApplyTo(SceneObject thing, EOption option)
        {
            if ((option & EOption.Position) != 0)
                thing.Position = Position;
            if ((option & EOption.Rotation) != 0)
                thing.Rotation = Rotation;
            if ((option & EOption.Scale) != 0)
                thing.LocalScale = Scale;
        }
    }
}
