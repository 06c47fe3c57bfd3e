/*
 * Builds one card for the look panel, which then only refills and marks it. The constructor lays
 * out rim, picture, texts and tick; Show puts in what belongs to the station in question, and
 * IsSelected turns the mark on or off. The look number settles at construction whether the card is
 * a premium one, so a card keeps its look for good.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>One look on the panel: its picture, what it does and the stars it brings. A press tries it on.</summary>
sealed class LookCard
{
    const float GroundSize = 172;
    const float PictureSize = 152;
    const float AbilitiesHeight = 68;       // two lines, so that all cards are equally high
    const float RimWidth = 7;
    const float BadgeSize = 56;

    static readonly Color PremiumGround = "#D9C4FA";

    readonly Image thumbnail;
    readonly Label abilities;
    readonly Label stars;
    readonly Image rim;
    readonly SceneObject tick;

    public LookCard(SceneObject row, int look, Action pressed)
    {
        bool isPremium = Facility.IsPremium(look);
        // The name counts from 1: look 0 is Look1Card.
        rim = row.AddPanel($"Look{look + 1}Card", "CardRim");
        rim.Object.Wide().Add<RowLayout>(box => (box.IsColumn, box.Padding) = (true, new Padding(RimWidth)));
        rim.Object.Add<ContentFitter>().FitsWidth = false;
        rim.Object.AddPress(pressed);

        SceneObject card = rim.Object.AddCard("Card", isPremium ? "CardGold" : "Card");
        card.Get<RowLayout>()!.Padding = new Padding(4, 4, 10, 12);
        thumbnail = card.AddPlate("Ground", GroundSize, isPremium ? PremiumGround : Inks.Sky).AddPicture("Thumbnail", "IconWrench", PictureSize);
        abilities = card.AddBox("Abilities").Sized(0, AbilitiesHeight).Object.Wide().AddText("Text", "", TextSizes.Small);
        // Text too long for the fixed box gets smaller instead of making this card higher than its
        // neighbours.
        abilities.Shrinks = true;
        stars = card.AddLabel("Stars", "", TextSizes.Heading);
        if (isPremium)
            card.AddPicture("Crown", "IconCrown", BadgeSize).Rect.Badge(Anchor.TopRight, -10, -22);
        tick = card.AddPicture("Select", "IconTicked", BadgeSize).Rect.Badge(Anchor.TopLeft, -16, -20).Object;
    }

    public SceneObject Object => rim.Object;

    public bool IsSelected
    {
        // The rim only turns transparent when not selected: it is the card's root and takes the
        // press, so it has to stay active.
        set => (tick.Active, rim.Color) = (value, value ? Inks.Purple : Color.White.WithAlpha(0));
    }

    public void Show(Picture picture, string abilityText, string starText) =>
        (thumbnail.Picture, abilities.Text, stars.Text) = (picture, abilityText, "<sprite=Picture/IconStar> " + starText);
}
