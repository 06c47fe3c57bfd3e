using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells the player that nothing is saved before he opens the game again, and why.</summary>
public sealed class SaveStoppedView : SaveNotice
{
    protected override string Title => LocaleKey.NOT_SAVING.Locale();

    protected override string Message => (Storage.IsOvertaken ? LocaleKey.PLAYED_ELSEWHERE : LocaleKey.LOAD_FAILED).Locale();
}
