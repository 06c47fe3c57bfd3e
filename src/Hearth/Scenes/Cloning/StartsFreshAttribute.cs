namespace Hearth;

/// <summary>Marks what a component knows only of its own life, such as whom it touches: a copy begins without it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StartsFreshAttribute : Attribute;
