namespace Brisolo;

/// <summary>
/// Keeps something on the screen moving for as long as it is shown. Its loops are built once, and begin anew whenever it
/// appears. Set its numbers as it is added: <c>gift.Add&lt;UIJump&gt;(jump => jump._height = 20)</c>.
/// </summary>
public abstract class IdleMotion : Component
{
    Tween[] loops = [];

    /// <summary>Puts its things at their start, and gives the tweens that lead away from there.</summary>
    protected abstract IEnumerable<Tween> Begin();

    protected static Tween ToAndFro(Tween way, Ease ease = Ease.Linear) => way.Ease(ease).Loop(kind: LoopKind.BackAndForth);

    protected static Tween Swell(SceneObject thing, float from, float to, float seconds, Ease ease = Ease.Linear)
    {
        thing.LocalScale = new Vector3(from);
        return ToAndFro(thing.TweenScale(to, seconds), ease);
    }

    protected override void OnWake() => loops = [.. Begin().Select(loop => loop.Id(Kit.TweenId).For(this).Stay())];

    protected override void OnEnable() => Array.ForEach(loops, static loop => loop.Restart());

    protected override void OnDisable() => Array.ForEach(loops, static loop => loop.Pause());
}
