using Brisolo.Scripting;

namespace Brisolo.Tests.Play;

/// <summary>The people who play in tests: the plain player of "autoplay", with fewer habits.</summary>
static class Players
{
    /// <summary>He buys only what the arrow shows him.</summary>
    public static PlainPlayer Newcomer() => new(WithoutShopping);

    /// <summary>He heeds no arrow and buys nothing: he only serves, and never rests.</summary>
    public static PlainPlayer TirelessCook() => new(WithoutShopping with { Pointers = [] });

    static Habits WithoutShopping => Habits.Plain.Without(Shopping.Buy);

    public static void PlayFrame(this PlainPlayer player)
    {
        player.Play();
        GameLoop.RunFrame();
    }

    /// <summary>Lets him play until something has happened; fails, with what he was up to, when it does not.</summary>
    public static void PlayUntil(this PlainPlayer player, Func<bool> holds, float seconds)
    {
        for (int frame = 0; frame < seconds * Clock.FramesPerSecond && !holds(); frame++)
            player.PlayFrame();
        player.Stop();
        Assert.True(holds(), $"After {seconds} s he still thinks: {player.Thought}.");
    }
}
