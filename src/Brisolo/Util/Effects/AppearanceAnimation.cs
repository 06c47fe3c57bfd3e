namespace Brisolo;

/// <summary>Lets a model build itself up whenever it is switched on.</summary>
public sealed class AppearanceAnimation : Component
{
    protected override void OnEnable() => CreateAnimations.Set(Object.GetInChildren<Animator>(), isCreate: true);
}
