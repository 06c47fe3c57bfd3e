using System.Text;

namespace Hearth;

/// <summary>
/// Where a line may end. Chinese breaks between any two characters, except that no line begins with a mark that
/// closes something or ends with one that opens it; words and numbers in Latin letters stay whole.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "，。、！？；：）」』】》〉”’…—·％,.!?;:)]}%\"'～";
    const string NeverLast = "（「『【《〈“‘([{$+-×＋";

    internal static bool IsAllowedBetween(Rune before, Rune after)
    {
        if (before.Value == ' ')
            return true;
        if (Contains(NeverFirst, after) || Contains(NeverLast, before) || after.Value == ' ')
            return false;
        return IsWide(before) || IsWide(after);
    }

    static bool IsWide(Rune letter) => letter.Value >= 0x2E80;

    static bool Contains(string marks, Rune letter) => letter.IsBmp && marks.Contains((char)letter.Value);
}
