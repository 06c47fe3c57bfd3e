namespace Vantrel.Util.SimpleTF;

/// <summary>Why a change can't be made, in the words of the log.</summary>
public sealed partial class SimpleTransformer2
{
    const string NoTarget = "타겟을 찾을 수 없습니다.";

    // What a key is for.
    const string Begin = "시작";
    const string Middle = "중간";
    const string End = "끝";
    const string Easing = "커브";

    static bool Refuses(string operation, string? fault, Action? doneCallback)
    {
        if (fault == null)
            return false;
        Log.Error($"[SimpleTransformer2.{operation}] {fault}");
        doneCallback?.Invoke();
        return true;
    }

    static string? FaultIn(EOption option) => (option & AllChannels) == 0 ? $"해당 옵션을 실행할 수 없습니다. option: {(int)option}" : null;

    /// <summary>Keys that are missing are named before keys that are unknown.</summary>
    string? FaultIn(SceneObject? target, string curveKey, params (string Role, string Key)[] poses)
    {
        if (!target.Exists())
            return NoTarget;
        (string Role, string Key, bool IsKnown)[] keys =
            [.. poses.Select(pose => (pose.Role, pose.Key, GetTransform(pose.Key) != null)), (Easing, curveKey, GetCurve(curveKey) != null)];
        return keys.Where(static key => string.IsNullOrEmpty(key.Key)).Select(static key => $"{key.Role} 정보의 키가 없습니다.")
            .Concat(keys.Where(static key => !key.IsKnown).Select(static key => $"{key.Role} 정보를 찾을 수 없습니다. key: {key.Key}"))
            .FirstOrDefault();
    }
}
