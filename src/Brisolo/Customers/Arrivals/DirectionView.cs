/*
 * Slides a bar in from the top and the bottom, then shows a card with portrait, text and a button.
 * DirectionManager opens the window, waits for its motion to end and calls ActiveButton, which
 * fills the card and shows it. The button closes the window, which is what the scene waits for.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The screen during an arrival scene: bars as in a cinema, and then the visitor's wish with a button to go on.</summary>
public sealed class DirectionView : Window
{
    const float BarHeight = 90;
    const float BarSeconds = 0.4f;
    const float CardWidth = 680;
    const float PortraitSize = 150;

    SceneObject[] bars = [];
    SceneObject card = null!;
    Image portrait = null!;
    Label talk = null!;

    public void ActiveButton(DirectionCharacterType type)
    {
        portrait.Picture = Pictures.Get($"Portrait{type}");
        // The portrait goes by the type's name, as in "PortraitDelivery", but the text goes by its
        // number, so renaming or renumbering a type changes what is looked up.
        talk.Text = $"DIRECTION_CHARACTER_{(int)type}_TALK2".Locale();
        card.Active = true;
        card.PopUp(0.25f).RealTime().Id(Kit.TweenId);
    }

    public override void FillWithSample() => ActiveButton(DirectionCharacterType.Delivery);

    protected override void Build()
    {
        bars = [AddBar(Anchor.Top), AddBar(Anchor.Bottom)];
        SceneObject place = Object.AddBox("Place").Pin(Anchor.Bottom, 0, BarHeight + Layouts.Gap).Sized(0, 0).Object.Add<LargerWhenWide>().Object;
        card = place.AddRowCard("Talk", "PanelCream");
        // Filling the room would override the fixed width set next.
        card.Get<FillsRoom>()!.Width = false;
        card.GetOrAdd<UiRect>().Pin(Anchor.Bottom).Sized(CardWidth, 0);
        portrait = card.AddBust("Portrait", "PortraitDelivery", PortraitSize);
        talk = card.AddParagraph("Text", "", TextSizes.Heading, Anchor.Left);
        CloseButton = card.AddIconButton("PlayButton", ButtonColor.Green, "IconPlay", 100).OnClick(Close);
        card.Active = false;
    }

    /// <summary>
    /// Hidden again, so that the next scene starts with the bars alone.
    /// </summary>
    protected override void OnClose() => card.Active = false;

    protected override Tween Appear()
    {
        // Flattened first, so that the bars grow from nothing.
        Array.ForEach(bars, static bar => bar.LocalScale = new Vector3(1, 0, 1));
        return SlideBars(1);
    }

    protected override Tween Disappear() => SlideBars(0);

    /// <summary>
    /// Both bars move together, to 1 for full height or 0 for none.
    /// </summary>
    Tween SlideBars(float height) => Tweens.Sequence().Then(bars[0].TweenScaleY(height, BarSeconds)).With(bars[1].TweenScaleY(height, BarSeconds));

    SceneObject AddBar(Anchor edge)
    {
        Image bar = Object.AddGround($"{edge}Bar", Inks.Ink);
        bar.Rect.Band(edge, 0, BarHeight);
        return bar.Object;
    }
}
