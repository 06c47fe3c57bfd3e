namespace Vantrel.Util;

/// <summary>
/// Tweens that read their progress from a clock, so that several can share one beginning or begin later. They run as jobs
/// of the <see cref="UpdateService"/>, and end by themselves when their target goes.
/// </summary>
public static partial class TweenUtil
{
    /// <summary>Something that can be put at any point of its way.</summary>
    public interface ITweenJob
    {
        /// <summary>Its target is gone.</summary>
        bool IsInvalid { get; }

        /// <summary>0 is the start and 1 the end; other values go beyond them.</summary>
        void Set(float ratio);

        void SetStart() => Set(0);

        void SetEnd() => Set(1);
    }

    public static float Linear(float t) => t;

    public static float Yoyo(float t) => 1 - Math.Abs((2 * t) - 1);

    public static float Repeat(double t, double length) => (float)(t % length / length);

    public static Token TweenManual(ITweenJob job, Params args, Action<int>? doneCallback = null) => Start(isLoop: false, job, args, doneCallback);

    public static Token LoopManual(ITweenJob job, Params args, Action<int>? doneCallback = null) => Start(isLoop: true, job, args, doneCallback);

    public static Token TweenManual<T>(T to, Params args, Action<T, float> interpolate, Action<int>? doneCallback = null) =>
        TweenManual(new ManualJob<T>(to, interpolate), args, doneCallback);

    public static Token LoopManual<T>(T to, Params args, Action<T, float> interpolate, Action<int>? doneCallback = null) =>
        LoopManual(new ManualJob<T>(to, interpolate), args, doneCallback);

    /// <summary>A step for each frame. The first is at the beginning, whatever the clock says.</summary>
    public static async Steps TweenJob(bool isLoop, ITweenJob job, Params args)
    {
        Func<float, float> ease = args.timeModular ?? Linear;
        for (double passed = 0; !job.IsInvalid && (isLoop || passed < args.secDuration); passed = Now(args.timeType) - args.secBegin)
        {
            float progress = isLoop ? Repeat(passed, args.secDuration) : (float)(passed / args.secDuration);
            job.Set(ease(args.isYoyo ? Yoyo(progress) : progress));
            await Wait.NextFrame;
        }

        if (job.IsInvalid)
            return;
        if (args.isYoyo)
            job.SetStart();
        else
            job.SetEnd();
    }

    static Token Start(bool isLoop, ITweenJob job, Params args, Action<int>? doneCallback) =>
        new(UpdateService.AddJob(TweenJob(isLoop, job ?? throw Missing("job"), args), doneCallback), args.timeType, args.secBegin);

    static ArgumentException Missing(string what) => new($"TweenUtil : {what} is null");

    /// <summary>Tweens anything, through a callback. With a part of the scene it ends when that is destroyed.</summary>
    public sealed class ManualJob<T>(T to, Action<T, float> interpolate) : ITweenJob
    {
        readonly T to = to ?? throw Missing("to");
        readonly Action<T, float> interpolate = interpolate ?? throw Missing("interpolate");

        public bool IsInvalid => to is Component { IsDestroyed: true } or SceneObject { IsDestroyed: true };

        public void Set(float ratio) => interpolate(to, ratio);
    }
}
