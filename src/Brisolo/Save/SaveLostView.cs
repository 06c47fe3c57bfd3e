using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the player that some of his progress could not be rescued.</summary>
public sealed class SaveLostView : SaveNotice
{
    protected override string Title => LocaleKey.SAVE_LOST_TITLE.Locale();

    protected override string Message => LocaleKey.SAVE_LOST.Locale();
}
