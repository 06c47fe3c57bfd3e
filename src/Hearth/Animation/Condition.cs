namespace Hearth;

/// <summary>A question that an animation graph asks about the parameters before it changes the state.</summary>
public readonly record struct Condition
{
    readonly Kind kind;
    readonly string parameter;
    readonly float limit;

    Condition(Kind kind, string parameter, float limit = 0) => (this.kind, this.parameter, this.limit) = (kind, parameter, limit);

    enum Kind
    {
        On,
        Off,
        Above,
        Below,
    }

    /// <summary>A bool that is set, or a trigger that was pulled; a trigger is used up by the change it causes.</summary>
    public static Condition On(string parameter) => new(Kind.On, parameter);

    public static Condition Off(string parameter) => new(Kind.Off, parameter);

    public static Condition Above(string parameter, float limit) => new(Kind.Above, parameter, limit);

    public static Condition Below(string parameter, float limit) => new(Kind.Below, parameter, limit);

    internal string Parameter => parameter;

    internal bool Holds(Animator animator)
    {
        float value = animator.GetFloat(parameter);
        return kind switch
        {
            Kind.On => value != 0,
            Kind.Off => value == 0,
            Kind.Above => value > limit,
            _ => value < limit,
        };
    }
}
