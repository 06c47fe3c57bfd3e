namespace Brisolo;

/// <summary>Lets opened land rise out of the ground, unless it was opened long ago.</summary>
public sealed class DitrictionAnimatorController : Component
{
    protected override void OnEnable() => Common.Helper.CreateAnimation(Object.Get<Animator>(), Common.Helper.IsPlayCreateAnimation);
}
