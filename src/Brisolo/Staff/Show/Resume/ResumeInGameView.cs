/*
 * Shows the main staff's card in three steps that rely on each other. Set fills it while it is
 * invisible, with the gauge as it was before the draw, Open pops it up, and PlayGaugeAnimation
 * fills the gauge. The staff and the points of the draw are kept in fields from the first step to
 * the last.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The card of the main staff. It shows what he starts with, and how this draw has filled his gauge.</summary>
sealed class ResumeInGameView
{
    const float PopSeconds = 0.35f;

    readonly CanvasGroup card;
    readonly Image titleBand;
    readonly SceneObject newMark;
    readonly StaffFacts facts;
    StaffInst staff = null!;
    /// <summary>
    /// The points of this draw: the duplicates plus the first one, so 2 duplicates make 3.
    /// </summary>
    int _offsetExp;

    internal ResumeInGameView(SceneObject column)
    {
        card = column.AddCard("Card", "PanelCream").Add<CanvasGroup>(static group => group.BlocksPresses = false);
        card.Object.Get<RowLayout>()!.Padding = new Padding(28, 28, 24, 30);
        titleBand = card.Object.AddPanel("Title", "Plate");
        titleBand.Rect.Sized(0, 62).Object.Wide().AddText("Text", LocaleKey.STAFF_RESUME.Locale(), TextSizes.Heading).Rimmed(Inks.Ink.WithAlpha(0.55f));
        facts = new StaffFacts(card.Object);
        newMark = card.Object.AddPanel("New", "BarCoral").Rect.Sized(130, 54).Badge(Anchor.TopLeft, -6, -8).Object;
        newMark.AddText("Text", LocaleKey.STAFF_NEW.Locale(), TextSizes.Heading).Rimmed(Inks.Deep(Inks.Coral));
        newMark.LocalAngles = new Vector3(0, 0, 10);
    }

    internal void Set(StaffInst main, int duplicateCount)
    {
        (staff, _offsetExp, card.Alpha) = (main, duplicateCount + 1, 0);
        facts.ShowAtStart(main);
        // The mark for a newcomer, set next, appears only if Exp equals the points of this draw.
        // With 2 duplicates, Exp 3 means that he had none before, while Exp 5 means that he had 2.
        facts.Gauge.Show(main, _offsetExp);
        (titleBand.Color, newMark.Active) = (StaffPictures.ColorOf(main.Grade), main.Exp == _offsetExp);
    }

    internal void Open()
    {
        card.Alpha = 1;
        card.Object.PopUp(PopSeconds, from: 0.5f).Id(Kit.TweenId);
        soundManager.PlayFXWithTaptic(SoundId.Upgrade);
    }

    /// <summary>
    /// Needs an earlier Set, as there is no staff until then.
    /// </summary>
    internal void PlayGaugeAnimation() => facts.Gauge.Fill(staff, _offsetExp);
}
