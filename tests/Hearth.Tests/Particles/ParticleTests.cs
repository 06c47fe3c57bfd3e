/*
 * Runs a particle system at x = 5 through game time and checks how many particles live, where they
 * are and when the system counts as finished.
 */
namespace Hearth.Tests;

public class ParticleTests
{
    readonly ParticleSystem system;

    public ParticleTests() => system = new SceneObject("Effect") { LocalPosition = new Vector3(5, 0, 0) }.Add<ParticleSystem>();

    [Fact]
    public void A_burst_comes_at_once_flies_and_is_gone()
    {
        system.Recipe = new ParticleRecipe { Burst = 20, Life = 0.5f, Speed = 1 };
        system.Play();
        GameLoop.RunSeconds(0.1f);
        Assert.Equal(20, system.Particles.Length);
        Assert.Equal(5, system.Particles[0].Position.X, 0.01f);
        // At a speed of 1, a particle has risen about 0.1 after 0.1 seconds.
        Assert.InRange(system.Particles[0].Position.Y, 0.05f, 0.15f);

        GameLoop.RunSeconds(0.5f);
        Assert.False(system.IsPlaying);
        Assert.Equal(0, system.Particles.Length);
    }

    [Fact]
    public void Steam_rises_until_it_is_stopped()
    {
        system.Recipe = new ParticleRecipe { Rate = 10, Loops = true, Life = 1 };
        system.Play();
        GameLoop.RunSeconds(3);
        // Ten a second, each living one second, level off at about ten.
        Assert.InRange(system.Particles.Length, 9, 11);

        // Stopping ends the supply only: the last particles live on for up to a second, so the
        // system still plays after 0.5 seconds and is done after 1.1.
        system.Stop();
        GameLoop.RunSeconds(0.5f);
        Assert.True(system.IsPlaying);
        GameLoop.RunSeconds(0.6f);
        Assert.False(system.IsPlaying);
        Assert.Equal(0, system.Particles.Length);
    }

    [Fact]
    public void Who_looks_changes_nothing_in_the_luck_of_the_game()
    {
        system.Recipe = new ParticleRecipe { Burst = 5 };
        system.Play();
        // Read after Play, so that only looking at the particles is measured.
        ulong before = Dice.State;

        _ = system.Particles;

        Assert.Equal(before, Dice.State);
    }
}
