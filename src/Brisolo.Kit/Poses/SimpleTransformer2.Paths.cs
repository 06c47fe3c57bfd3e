namespace Vantrel.Util.SimpleTF;

/// <summary>Flights in a bow, and shakes.</summary>
public sealed partial class SimpleTransformer2
{
    const float FixedStep = 0.02f;      // seconds

    public enum EUpdateOption
    {
        Update,

        /// <summary>In steps of one length, however long the frames are.</summary>
        FixedUpdate,
    }

    /// <summary>From where the target is now, bent towards the middle pose, to the end pose.</summary>
    public Routine? ChangePositionBezier(
        SceneObject? target, EUpdateOption updateOption, float duration, string middleKey, string endKey, string curveKey, Action? doneCallback) =>
        ChangeRangePositionBezier(target, updateOption, duration, middleKey, default, endKey, default, curveKey, doneCallback);

    /// <summary>The same through some place in a box around each of the two poses.</summary>
    public Routine? ChangeRangePositionBezier(
        SceneObject? target, EUpdateOption updateOption, float duration,
        string middleKey, Vector3 middleRange, string endKey, Vector3 endRange, string curveKey, Action? doneCallback)
    {
        if (Refuses("ChangeBezier", FaultIn(target, curveKey, (Middle, middleKey), (End, endKey)), doneCallback))
            return null;
        (Vector3 start, Vector3 middle, Vector3 end) =
            (target!.Position, Around(GetPosition(middleKey), middleRange), Around(GetPosition(endKey), endRange));
        return StartRoutine(Co_ChangePositionBezier(GetCurve(curveKey)!));

        async Steps Co_ChangePositionBezier(Curve curve)
        {
            for (float timer = 0; timer < duration; timer += Clock.Delta)
            {
                float passed = updateOption == EUpdateOption.FixedUpdate ? timer - (timer % FixedStep) : timer;
                target.Position = LerpBezier(start, middle, end, curve.At(passed / duration));
                await Wait.NextFrame;
            }

            target.Position = end;
            doneCallback?.Invoke();
        }
    }

    /// <summary>Swings <paramref name="shakingCount"/> times to any side, never up or down, and then back to where it stood.</summary>
    /// <param name="rangeRatio">The size of a swing as a share of the one before; without <paramref name="toSmall"/>, of the one after.</param>
    public void Shake(SceneObject? target, float duration, int shakingCount, float maxRange, float rangeRatio, bool toSmall)
    {
        if (shakingCount <= 0 || !target.Exists())
            return;
        float firstRange = toSmall ? maxRange : maxRange * MathF.Pow(rangeRatio, shakingCount);
        StartRoutine(Co_Shake(target, duration / shakingCount, shakingCount, firstRange, toSmall || rangeRatio == 0 ? rangeRatio : 1 / rangeRatio));
    }

    static async Steps Co_Shake(SceneObject target, float interval, int swings, float range, float growth)
    {
        Vector3 origin = target.Position;
        for (int leg = 0; leg <= swings; leg++, range *= growth)
        {
            (float sin, float cos) = MathF.SinCos(Dice.Range(0f, MathF.Tau));
            (Vector3 begin, Vector3 end) = (target.Position, leg == swings ? origin : origin + (range * new Vector3(cos, 0, sin)));
            for (float timer = 0; timer < interval; timer += Clock.Delta)
            {
                target.Position = Vector3.Lerp(begin, end, timer / interval);
                await Wait.NextFrame;
            }
        }

        target.Position = origin;
    }

    static Vector3 LerpBezier(Vector3 start, Vector3 middle, Vector3 end, float delta) => MathUtil.Calc_Bezier(start, middle, end, delta);

    static Vector3 Around(Vector3 place, Vector3 range) => place + (range * (new Vector3(Dice.Value, Dice.Value, Dice.Value) - new Vector3(0.5f)));
}
