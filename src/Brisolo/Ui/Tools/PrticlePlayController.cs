namespace Brisolo;

/// <summary>Plays the effect beside it when its thing appears, but not for what stood there long ago and is only put up again.</summary>
public sealed class PrticlePlayController : Component
{
    protected override void OnEnable()
    {
        if (Common.Helper.IsPlayCreateAnimation)
            Object.Get<ParticleSystem>()?.Play();
    }
}
