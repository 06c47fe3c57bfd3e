namespace Brisolo.Content;

/// <summary>Something short and lovely to look at, put together from one or more kinds of particles.</summary>
public sealed record Effect(params ParticleRecipe[] Parts)
{
    /// <summary>Lets an object carry the effect: its own system plays all parts.</summary>
    public ParticleSystem AddTo(SceneObject thing)
    {
        ParticleSystem system = thing.Add<ParticleSystem>();
        system.Recipe = Parts[0];
        foreach (ParticleRecipe part in Parts[1..])
            new SceneObject("Part", thing).Add<ParticleSystem>().Recipe = part;
        return system;
    }
}
