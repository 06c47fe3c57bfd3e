namespace Brisolo;

/// <summary>Builds a bar where guests draw their own drinks.</summary>
public sealed class SelfDrinkArea : BuildPad
{
    public SelfDrink selfDrink = null!;

    protected override SceneObject Built => selfDrink.Object;
}
