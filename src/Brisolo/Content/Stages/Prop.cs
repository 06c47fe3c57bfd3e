using System.Runtime.CompilerServices;

namespace Brisolo.Content;

/// <summary>
/// A model that stands around: the name of one of <see cref="Models"/>, or a restaurant's own. Its own are fields of its
/// classes, so that two restaurants can each have a "Lantern", and those that are not visited cost nothing.
/// </summary>
public sealed class Prop
{
    readonly Mesh? own;

    public Prop(Action<Shape> draw, float detail = 1, [CallerMemberName] string name = "") => (Name, own) = (name, Models.Draw(draw, detail));

    Prop(string name) => Name = name;

    public string Name { get; }

    /// <summary>One of <see cref="Models"/>, with lights.</summary>
    public static Prop Lit(string name, params Bulb[] bulbs) => new(name) { Bulbs = bulbs };

    public static implicit operator Prop(string name) => new(name);

    public Bulb[] Bulbs { get; init; } = [];

    public Mesh? MeshIn(Theme theme) => own ?? ThemedModels.Get(Name, theme);
}
