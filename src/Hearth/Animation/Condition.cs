namespace Hearth;

/// <summary>What a parameter must be before an animation graph changes the state.</summary>
public readonly record struct Condition
{
    readonly bool isOn;

    Condition(string parameter, bool isOn) => (Parameter, this.isOn) = (parameter, isOn);

    internal string Parameter { get; }

    /// <summary>A bool that is set, or a trigger that was pulled; a trigger is used up by the change it causes.</summary>
    public static Condition On(string parameter) => new(parameter, isOn: true);

    public static Condition Off(string parameter) => new(parameter, isOn: false);

    internal bool Holds(Animator animator) => animator.GetBool(Parameter) == isOn;
}
