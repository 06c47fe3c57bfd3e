using Vantrel.Statics;

namespace Brisolo;

/// <summary>A wide button that says what it gives and, on a tag at its end, what that takes: nothing, jewels or a video.</summary>
public sealed class OfferButton
{
    const float LetterShare = 0.4f;     // of the button's height
    const float TagShare = 1.2f;

    readonly Label gain;

    OfferButton(SceneObject parent, string name, ButtonColor color, string price, float height)
    {
        Button = parent.AddButton(name, color, 0, height);
        Button.Object.Wide();
        float margin = height / 7, tagWidth = TagShare * height;
        gain = Button.Face!.AddText("Gain", "", LetterShare * height).Rimmed(Buttons.RimOf(color));
        gain.Shrinks = true;
        gain.Rect.Stretch(left: margin, right: tagWidth + (1.5f * margin));
        Image tag = Button.Face!.AddPanel("Price", "Plate");
        tag.Color = Color.White.WithAlpha(0.9f);
        tag.Rect.Pin(Anchor.Right, margin).Sized(tagWidth, 0.64f * height);
        tag.Object.AddText("Text", price, 0.85f * LetterShare * height).Shrinks = true;
    }

    public Button Button { get; }

    public static OfferButton Free(SceneObject parent, string name, float height = Buttons.UsualHeight) =>
        new(parent, name, ButtonColor.Green, LocaleKey.Free.Locale(), height);

    /// <summary>For a button that shows late. Its room is kept, so that the others don't move under the player's finger.</summary>
    public static SceneObject KeepRoom(SceneObject parent, float height) => parent.AddBox("Late").Sized(0, height).Object.Wide().Add<RowLayout>().Object;

    public static OfferButton FreeAndLate(SceneObject parent, string name, float height = Buttons.UsualHeight) =>
        Free(KeepRoom(parent, height), name, height);

    /// <summary>A double click buys once, also where the next offer takes the place of this one.</summary>
    public static OfferButton ForJewels(SceneObject parent, string name, int jewels, float height = Buttons.UsualHeight)
    {
        OfferButton offer = new(parent, name, ButtonColor.Yellow, Amounts.Of(ECurrencyType.Jewel, -jewels), height);
        offer.Button.Clicked += () => offer.Button.Rest(Buttons.DoubleClickSeconds);
        return offer;
    }

    public static OfferButton ForVideo(SceneObject parent, string name, float height = Buttons.UsualHeight) =>
        new(parent, name, ButtonColor.Blue, "<size=150%><sprite=Picture/IconAd></size>", height);

    public void Show(string gives, bool isOffered = true) => (gain.Text, Button.Object.Active) = (gives, isOffered);
}
