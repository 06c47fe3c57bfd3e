namespace Hearth;

/// <summary>All tweens that play. Things start theirs themselves, with <c>thing.TweenScale(…)</c> and its neighbours.</summary>
public static class Tweens
{
    /// <summary>Every tween that is moving now. Those found may be killed on the way through.</summary>
    public static IEnumerable<Tween> Playing => TweenRuns.Playing;

    /// <summary>Counts from one number to another and hands each value over.</summary>
    public static Tween Float(float from, float to, float seconds, Action<float> use)
    {
        TweenRun run = TweenRuns.Begin(null, use, TweenChannel.Number, new Vector4(to, 0, 0, 0), seconds);
        run.From = new Vector4(from, 0, 0, 0);
        run.KnowsStart = true;
        return new Tween(run);
    }

    /// <summary>Several tweens as one: add to it with Then, With, Wait and Call.</summary>
    public static Tween Sequence() => new(TweenRuns.BeginSequence());

    /// <summary>Ends all tweens of a target, or all that bear a text id, where they stand. Nobody is told that they are done.</summary>
    public static void Kill(object targetOrId) => TweenRuns.ForEach(targetOrId, TweenRuns.Kill);

    public static void Pause(object targetOrId) => TweenRuns.ForEach(targetOrId, static run => run.IsPaused = true);

    public static void Play(object targetOrId) => TweenRuns.ForEach(targetOrId, static run => run.IsPaused = false);

    public static void Restart(object targetOrId) => TweenRuns.ForEach(targetOrId, static run => run.Restart());

    /// <summary>Whether any tween of that target, or with that text id, is moving now.</summary>
    public static bool IsPlaying(object targetOrId) => TweenRuns.IsPlaying(targetOrId);
}
