namespace Brisolo;

/// <summary>Builds a bar where customers draw their own drinks.</summary>
public sealed class SelfDrinkArea : BuildPad
{
    public SelfDrink selfDrink = null!;

    protected override SceneObject Built => selfDrink.Object;
}
