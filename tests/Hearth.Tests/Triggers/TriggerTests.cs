/*
 * Tests which volumes notice each other, when their objects are told, and what rays and points
 * hit. The constructor sets up a ball that is a body and a flat box at the origin, both with a
 * Listener that writes to one shared list. A test moves or changes something, then calls News,
 * which runs one frame and returns what was heard in it.
 */
namespace Hearth.Tests;

public class TriggerTests
{
    readonly SceneObject player;
    readonly SceneObject pad;
    readonly BoxVolume ground;
    readonly List<string> news = [];

    public TriggerTests()
    {
        player = new SceneObject("Player") { Position = new Vector3(5, 0, 0) };
        player.Add<BallVolume>(volume => (volume.IsBody, volume.Radius) = (true, 0.3f));
        player.Add<Listener>().News = news;
        pad = new SceneObject("Pad");
        ground = pad.Add<BoxVolume>(volume => volume.Size = new Vector3(2, 1, 2));
        pad.Add<Listener>().News = news;
    }

    [Fact]
    public void Both_sides_hear_once_when_somebody_comes_and_once_when_he_goes()
    {
        // The box reaches to 1 and the ball has radius 0.3, so they touch up to 1.3: 1.2 is a
        // meeting, 1.4 a parting.
        player.Position = new Vector3(1.2f, 0, 0);
        Assert.Equal("Pad<Player, Player<Pad", News());
        Assert.Equal("", News());

        player.Position = new Vector3(1.4f, 0, 0);
        Assert.Equal("Pad>Player, Player>Pad", News());
    }

    [Fact]
    public void A_volume_notices_by_moving_turning_and_growing_too()
    {
        player.Position = new Vector3(1.5f, 0, 0);
        Assert.Equal("", News());

        // Turned by 45 degrees, the box points a corner at the ball, reaching 1.41 instead of 1.
        // With the radius that makes 1.71, beyond the ball's 1.5.
        pad.Angles = new Vector3(0, 45, 0);
        Assert.StartsWith("Pad<Player", News());
        pad.Position = new Vector3(-1, 0, 0);
        Assert.StartsWith("Pad>Player", News());
        ground.Size = new Vector3(5, 1, 5);
        Assert.StartsWith("Pad<Player", News());
        pad.LocalScale = new Vector3(0.1f);
        Assert.StartsWith("Pad>Player", News());
    }

    [Fact]
    public void A_volume_switched_on_around_somebody_reports_him_and_one_switched_off_says_nothing()
    {
        pad.Active = false;
        player.Position = Vector3.Zero;
        Assert.Equal("", News());

        pad.Active = true;
        Assert.StartsWith("Pad<Player", News());
        // Switching off forgets the meeting without a leave message, so switching on again can
        // report the same player anew.
        ground.Enabled = false;
        player.Position = new Vector3(5, 0, 0);
        Assert.Equal("", News());

        ground.Enabled = true;
        player.Position = Vector3.Zero;
        Assert.StartsWith("Pad<Player", News());
        player.Destroy();
        Assert.Equal("", News());
    }

    [Fact]
    public void Only_bodies_are_noticed()
    {
        // The shelf stands right inside the pad, but neither of them is a body.
        var shelf = new SceneObject("Shelf");
        shelf.Add<BoxVolume>();
        shelf.Add<Listener>().News = news;

        Assert.Equal("", News());
    }

    [Fact]
    public void Whoever_is_told_may_end_the_other()
    {
        // The pad hears first and destroys the player, who must then not be told any more.
        pad.Get<Listener>()!.Met = _ => player.Destroy();
        player.Position = Vector3.Zero;
        Assert.Equal("Pad<Player", News());
        Assert.Equal("", News());
    }

    /// <summary>
    /// Straight boxes touch up to 1 + 1 = 2; with the car turned by 45 degrees its corner reaches
    /// 1.41, so up to 2.41.
    /// </summary>
    [Theory]
    [InlineData(1.9f, 0, true)]
    [InlineData(2.1f, 0, false)]
    [InlineData(2.3f, 45, true)]
    [InlineData(2.5f, 45, false)]
    public void Boxes_meet_where_they_touch(float distance, float turn, bool meet)
    {
        var car = new SceneObject("Car") { Position = new Vector3(0, 0, distance), Angles = new Vector3(0, turn, 0) };
        car.Add<BoxVolume>(volume => (volume.IsBody, volume.Size) = (true, new Vector3(2, 1, 2)));

        Assert.Equal(meet ? "Pad<Car" : "", News());
    }

    [Fact]
    public void A_ray_finds_the_nearest_volume()
    {
        player.Position = new Vector3(0, 3, 0);
        // The direction has length 2, so Pick must not count on a unit vector. No frame runs in
        // between: Pick goes by the present positions.
        var down = new Ray(new Vector3(0.2f, 10, 0.1f), new Vector3(0, -2, 0));
        Assert.Same(player, Triggers.Pick(down)?.Object);

        player.Active = false;
        Assert.Same(pad, Triggers.Pick(down)?.Object);
        Assert.Null(Triggers.Pick(down with { Origin = new Vector3(1.1f, 10, 0) }));
        Assert.Null(Triggers.Pick(down with { Direction = Vector3.UnitY }));
    }

    [Fact]
    public void Points_are_inside_or_outside()
    {
        pad.Angles = new Vector3(0, 45, 0);
        // In the turned box x and z together may reach 1.41: 1.3 + 0 is inside, 1 + 1 outside. The
        // height ends at 0.5.
        Assert.True(ground.Contains(new Vector3(1.3f, 0.4f, 0)));
        Assert.False(ground.Contains(new Vector3(1, 0.4f, 1)));
        Assert.False(ground.Contains(new Vector3(0, 0.6f, 0)));
    }

    string News()
    {
        news.Clear();
        GameLoop.RunFrame();
        return string.Join(", ", news);
    }

    sealed class Listener : Component
    {
        internal List<string> News { get; set; } = [];

        internal Action<Volume>? Met { get; set; }

        protected override void OnTriggerEnter(Volume other)
        {
            // Noted before Met runs, because Met may destroy objects.
            News.Add($"{Object.Name}<{other.Object.Name}");
            Met?.Invoke(other);
        }

        protected override void OnTriggerLeave(Volume other) => News.Add($"{Object.Name}>{other.Object.Name}");
    }
}
