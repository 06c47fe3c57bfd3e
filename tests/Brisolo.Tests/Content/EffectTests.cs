/*
 * Checks that effects refer to existing assets and that pooled ones find their way back. The
 * constructor resets the loop and defines the content before it creates the pools that the tests
 * draw from. UsedCount tells whether an effect is still out or has come home.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

public class EffectTests
{
    readonly ObjectPoolManager pools;

    public EffectTests()
    {
        GameLoop.Reset();
        AllContent.Define();
        pools = new SceneObject("Pools").Add<ObjectPoolManager>();
    }

    [Fact]
    public void Every_effect_is_made_of_things_that_exist()
    {
        foreach (string path in Assets.PathsOf<Effect>())
        {
            foreach (ParticleRecipe part in Assets.Get<Effect>(path)!.Parts)
                Assert.True(part.Mesh is { } mesh ? Assets.Has<Mesh>(mesh) : Assets.Has<Picture>(part.Picture!), path);
        }
    }

    [Fact]
    public void An_effect_that_plays_once_comes_out_playing_and_goes_home_by_itself()
    {
        SceneObject effect = pools.PopFromPool(ParticleType.BuildEffect, new Vector3(3, 0, 0));
        GameLoop.RunSeconds(0.5f);
        Assert.True(effect.Get<ParticleSystem>()!.IsPlaying);
        Assert.Equal(1, pools.UsedCount(ParticleType.BuildEffect));

        // By now 1.5 seconds have passed, and nobody has put the effect back by hand.
        GameLoop.RunSeconds(1);
        Assert.False(effect.Active);
        Assert.Equal(0, pools.UsedCount(ParticleType.BuildEffect));
    }

    [Fact]
    public void A_balloon_holds_one_effect_until_it_is_stopped()
    {
        ParticleBalloon balloon = new SceneObject("Guest").Add<ParticleBalloon>(hearts =>
            (hearts._type, hearts._position) = (ParticleType.SmileEffect, new Vector3(0, 1.8f, 0)));

        balloon.Play();
        balloon.Play();
        GameLoop.RunSeconds(5);
        // Playing twice must not take a second effect, and after five seconds the first is still
        // held as a child of the guest.
        SceneObject effect = Assert.Single(balloon.Object.Children);
        Assert.Equal(new Vector3(0, 1.8f, 0), effect.LocalPosition);
        Assert.Equal(1, pools.UsedCount(ParticleType.SmileEffect));

        balloon.Stop();
        // A second stop finds nothing to return and must leave the count at 0.
        balloon.Stop();
        Assert.Empty(balloon.Object.Children);
        Assert.Equal(0, pools.UsedCount(ParticleType.SmileEffect));
    }
}
