/*
 * Checks who gets a press on a canvas and what buttons, switches and lists make of it. Some tests
 * call CanvasInput directly with Begin, Move and End, which reaches the elements without a frame;
 * others feed Input and need GameLoop to pass the change on. Most elements are images of the
 * default size in the middle of the canvas, so that one point hits them all and only order, groups
 * or movement decide.
 */
namespace Hearth.Tests;

public class PressTests
{
    /// <summary>
    /// Half of the 720 by 1280 reference size, where an image from AddImage lies unless it is
    /// moved.
    /// </summary>
    static readonly Vector2 Middle = new(360, 640);

    readonly SceneObject canvas;

    public PressTests() => canvas = new SceneObject("Canvas").Add<Canvas>().Object;

    [Fact]
    public void What_is_drawn_last_gets_the_press()
    {
        // The steps build on each other: the later sibling wins, a sorting order of 1 lifts the
        // earlier one above it, a group that doesn't block lets the press through, and a scale of
        // zero leaves nothing to hit.
        Image below = AddImage("Below"), above = AddImage("Above");
        Assert.Equal(above.Object, CanvasInput.TopmostAt(Middle));

        below.Object.Add<SortingOverride>().Order = 1;
        Assert.Equal(below.Object, CanvasInput.TopmostAt(Middle));

        below.Object.Add<CanvasGroup>().BlocksPresses = false;
        Assert.Equal(above.Object, CanvasInput.TopmostAt(Middle));

        above.Object.LocalScale = Vector3.Zero;
        Assert.Null(CanvasInput.TopmostAt(Middle));
    }

    [Fact]
    public void A_canvas_of_a_higher_order_covers_the_others()
    {
        var popups = new SceneObject("Popups").Add<Canvas>(popups => popups.Order = 5);
        Image popup = AddImage("Popup", popups.Object);
        // The panel is added last, so the popup can win only by the order of its canvas.
        AddImage("Panel");

        Assert.Equal(popup.Object, CanvasInput.TopmostAt(Middle));
    }

    [Fact]
    public void A_button_acts_when_the_finger_lets_go_over_it()
    {
        int clicks = 0;
        var button = AddImage("Button").Object.Add<Button>();
        button.Clicked += () => clicks++;
        button.Face = new SceneObject("Face", button.Object);

        CanvasInput.Begin(0, Middle);
        // The face moves within Begin and End themselves, so no frame has to run before it is
        // read.
        Assert.Equal(-button.Sinks, button.Face.LocalPosition.Y);
        CanvasInput.End(0);
        Assert.Equal(0, button.Face.LocalPosition.Y);

        CanvasInput.Begin(0, Middle);
        // The point (10, 10) lies far outside the button, so this second press must not add to the
        // one click.
        CanvasInput.Move(0, new Vector2(10, 10));
        CanvasInput.End(0);
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// The distance at which a press becomes a drag lies between 30 and 50 units.
    /// </summary>
    [Theory]
    [InlineData(30, 1)]
    [InlineData(50, 0)]
    public void A_trembling_finger_clicks_and_a_drag_does_not_even_if_it_comes_back(float way, int expected)
    {
        int clicks = 0;
        // At 300 units wide the button reaches 150 to each side. The finger never leaves it, so
        // the distance alone decides.
        AddImage("Button").Rect.Sized(300, 300).Object.Add<Button>().Clicked += () => clicks++;

        CanvasInput.Begin(0, Middle);
        CanvasInput.Move(0, Middle + new Vector2(way, 0));
        CanvasInput.Move(0, Middle);
        CanvasInput.End(0);

        Assert.Equal(expected, clicks);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(50)]
    [InlineData(99)]
    public void A_button_that_sinks_stays_held_wherever_it_was_touched_and_its_foot_counts_too(float fromTop)
    {
        int touches = 0, clicks = 0;
        // The button has only a rectangle of its own and no image, so presses reach it through the
        // face.
        var button = new SceneObject("Button", canvas).Add<UiRect>().Object.Add<Button>();
        Image face = AddImage("Face", button.Object);
        (face.Rect.Stretch(bottom: 7).Object.Get<Image>()!.Foot, button.Face) = (7, face.Object);
        button.Touched += () => touches++;
        button.Clicked += () => clicks++;

        Input.FeedPointer(Middle + new Vector2(0, fromTop - 50), isDown: true);
        for (int frame = 0; frame < 5; frame++)
        {
            GameLoop.RunFrame();
            // A face that slips from under the resting finger would show up here as a button that
            // lets go, or below as a second touch.
            Assert.True(button.IsHeld, $"let go in frame {frame}");
        }

        Input.FeedPointer(Input.Pointer.Position, isDown: false);
        GameLoop.RunFrame();
        Assert.Equal((1, 1), (touches, clicks));
    }

    [Fact]
    public void A_group_that_is_switched_off_swallows_presses()
    {
        int clicks = 0;
        AddImage("Behind").Object.Add<Button>().Clicked += () => clicks++;
        SceneObject front = AddImage("Front").Object;
        front.Add<Button>().Clicked += () => clicks++;
        // The group takes the button out of use but still catches the press, so the button behind
        // it isn't clicked either.
        front.Add<CanvasGroup>().Interactable = false;

        CanvasInput.Begin(0, Middle);
        CanvasInput.End(0);

        Assert.Equal(0, clicks);
    }

    [Fact]
    public void Dragging_a_button_in_a_list_scrolls_the_list_instead()
    {
        int clicks = 0;
        Image window = AddImage("Window");
        var list = window.Object.Add<ScrollView>(list => list.Content = new SceneObject("Content", window.Object).Add<UiRect>());
        list.Content!.Size = new Vector2(100, 1000);
        // The content reaches 500 above its middle, so -450 puts its upper edge at 50, the upper
        // edge of the window. The entry, 450 above the middle of the content, then lies right
        // under the finger.
        list.Content.AnchoredPosition = new Vector2(0, -450);
        AddImage("Entry", list.Content.Object).Object.Add<Button>().Clicked += () => clicks++;
        list.Content.Object.Children[0].Get<UiRect>()!.AnchoredPosition = new Vector2(0, 450);

        CanvasInput.Begin(0, Middle);
        for (int i = 1; i <= 5; i++)
        {
            CanvasInput.Move(0, Middle - new Vector2(0, 10 * i));
            // A frame after each move spreads the drag over time, which gives the list a speed to
            // slide on with.
            GameLoop.RunFrame();
        }

        CanvasInput.End(0);
        float whenReleased = list.Content.AnchoredPosition.Y;
        GameLoop.RunSeconds(0.2f);

        Assert.Equal(0, clicks);
        // The finger went up by 50, so -400 is the furthest the content can have followed. Up to
        // 30 units may be lost before the press counts as a drag.
        Assert.InRange(whenReleased, -430, -400);
        Assert.True(list.Content.AnchoredPosition.Y > whenReleased + 10, "the list should slide on");
    }

    [Fact]
    public void A_list_that_was_closed_under_the_finger_springs_back_when_it_opens_again()
    {
        Image window = AddImage("Window");
        var list = window.Object.Add<ScrollView>(list => list.Content = new SceneObject("Content", window.Object).Add<UiRect>());
        // Content and window are equally high, so the list rests at 0, and 50 is beyond its end.
        list.Content!.AnchoredPosition = new Vector2(0, 50);

        CanvasInput.Begin(0, Middle);
        window.Object.Active = false;
        // The release comes while the list is switched off. If the list still believed itself held
        // afterwards, it would not spring back.
        CanvasInput.End(0);
        window.Object.Active = true;
        GameLoop.RunSeconds(1);

        Assert.Equal(0, list.Content.AnchoredPosition.Y, 0.5f);
    }

    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void A_switch_flips_when_it_may_and_the_finger_lets_go_over_it(bool isInteractable, bool isOver, bool isOn)
    {
        List<bool> told = [];
        Toggle toggle = AddImage("Switch").Object.Add<Toggle>(one => (one.Interactable, one.OnLook) = (isInteractable, new SceneObject("Tick")));
        toggle.Changed += told.Add;

        CanvasInput.Begin(0, Middle);
        // Vector2.Zero is the corner of the screen, well away from the switch.
        CanvasInput.Move(0, isOver ? Middle : Vector2.Zero);
        CanvasInput.End(0);

        // Changed must be raised once for a flip and not at all otherwise, and OnLook is shown
        // just while the switch is on.
        Assert.Equal((isOn, isOn, isOn ? 1 : 0), (toggle.IsOn, toggle.OnLook!.Active, told.Count));
    }

    [Fact]
    public void The_wheel_rolls_the_list_under_the_pointer_and_not_beyond_its_end()
    {
        Image window = AddImage("Window");
        var list = window.Object.Add<ScrollView>(list => list.Content = new SceneObject("Content", window.Object).Add<UiRect>());
        list.Content!.Size = new Vector2(100, 300);
        Input.FeedPointer(Middle, isDown: false);

        // The content is 200 higher than the window and centred in it, so it can move 100 either
        // way. Rolling down, with negative notches, moves it up.
        foreach ((int notches, int end) in new[] { (-3, 100), (3, -100) })
        {
            Input.FeedWheel(notches);
            GameLoop.RunSeconds(3);
            Assert.Equal(end, list.Content.AnchoredPosition.Y, 1f);
        }
    }

    /// <summary>
    /// After 3 seconds the list has settled at its end; after 0.1 it may still be on its way back
    /// from beyond it.
    /// </summary>
    [Theory]
    [InlineData(3)]
    [InlineData(0.1f)]
    public void The_wheel_leads_back_from_either_end_of_a_list_at_once_also_while_it_springs_back(float pause)
    {
        UiRect content = AddList();
        Input.FeedPointer(Middle, isDown: false);
        foreach (int way in new[] { -1, 1, -1 })
        {
            // Twenty notches are more than enough to reach the end. The single notch back must
            // then show at once, not be used up by what was rolled too far.
            Input.FeedWheel(20 * way);
            GameLoop.RunSeconds(pause);
            float end = content.AnchoredPosition.Y;
            Input.FeedWheel(-way);
            GameLoop.RunSeconds(0.3f);
            // The content moves against the sign of the first roll, so multiplying by way makes
            // the distance back positive at both ends.
            Assert.True((content.AnchoredPosition.Y - end) * way > 100, $"from {end} only to {content.AnchoredPosition.Y}");
        }
    }

    [Fact]
    public void The_wheel_does_not_shake_a_list_at_its_end()
    {
        UiRect content = AddList();
        Input.FeedPointer(Middle, isDown: false);
        Input.FeedWheel(1);
        for (int frame = 0; frame < 5; frame++)
        {
            GameLoop.RunFrame();
            // The list starts at its upper end and is rolled further up, and each frame is checked
            // because a short jerk would be gone later.
            Assert.Equal(0, content.AnchoredPosition.Y, 0.01f);
        }
    }

    [Fact]
    public void A_press_on_a_card_stops_the_gliding_list_and_is_a_click()
    {
        int clicks = 0;
        UiRect content = AddList();
        for (int i = 0; i < 20; i++)
        {
            Image card = AddImage($"Card{i}", content.Object);
            // Twenty cards of 50 fill the 1000 units of the content, so one lies under the pointer
            // however far the list has rolled.
            card.Rect.Pin(Anchor.Top, 0, 50 * i).Sized(100, 50);
            card.Object.Add<Button>().Clicked += () => clicks++;
        }

        Input.FeedPointer(Middle, isDown: false);
        Input.FeedWheel(-1);
        GameLoop.RunSeconds(0.05f);
        Input.FeedPointer(Middle, isDown: true);
        GameLoop.RunFrame();
        // The place is read after the frame that handles the press, and from then on it must stay
        // exactly the same.
        float touchedAt = content.AnchoredPosition.Y;
        GameLoop.RunSeconds(0.15f);
        Assert.Equal(touchedAt, content.AnchoredPosition.Y);
        Input.FeedPointer(Middle, isDown: false);
        GameLoop.RunFrame();

        Assert.Equal(1, clicks);
    }

    /// <summary>The contents of a list, whose place at its end can't be written exactly with these sizes.</summary>
    UiRect AddList()
    {
        // The content can move from 0 to 1000 - 612.7 = 387.3.
        UiRect window = AddImage("Window").Rect.Sized(100, 612.7f);
        UiRect content = new SceneObject("Content", window.Object).Add<UiRect>().Pin(Anchor.Top).Sized(100, 1000);
        window.Object.Add<ScrollView>(list => list.Content = content);
        return content;
    }

    Image AddImage(string name, SceneObject? parent = null) => new SceneObject(name, parent ?? canvas).Add<Image>();
}
