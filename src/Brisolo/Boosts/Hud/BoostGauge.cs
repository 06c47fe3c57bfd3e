using Brisolo.Content;

namespace Brisolo;

/// <summary>The icon of something that runs out, in a ring that empties, with the time that is left. It holds no time of its own.</summary>
public sealed class BoostGauge
{
    const float Size = 84;
    const float TextHeight = 28;
    const float AppearSeconds = 0.3f;
    const int SecondsInMinute = 60;
    const int MinutesInHour = 60;
    const int HoursInDay = 24;
    const float WarningSeconds = 11;

    readonly SceneObject place;
    readonly Image ring;
    readonly Label text;
    int written = -1;

    internal BoostGauge(SceneObject column, string name, string icon)
    {
        place = column.AddBox(NameOf(name)).Sized(Size, Size + (TextHeight / 3)).Object;
        place.Active = false;
        Image disc = place.AddPicture("Disc", "BoostDisc", Size);
        disc.Rect.Pin(Anchor.Top);
        ring = disc.Object.AddRing("Ring", Inks.Green, Size);
        Icon = disc.Object.AddPicture("Icon", icon, 0.62f * Size);
        text = place.AddText("Time", "", TextSizes.Small).Rimmed(Inks.Ink);
        text.Rect.Pin(Anchor.Bottom, 0, -TextHeight / 5).Sized(1.4f * Size, TextHeight);
    }

    internal Image Icon { get; }

    internal static string NameOf(string boost) => $"{boost}BoostIcon";

    /// <summary>As "04:20". With <paramref name="warns"/> the last seconds blink.</summary>
    internal void Show(Boost boost, bool warns = false)
    {
        Show(boost.Timer, boost.ShareLeft);
        text.Color = warns && boost.Timer < WarningSeconds && boost.Timer % 1 >= 0.5f ? Inks.Red : Color.White;
    }

    internal void Show(float secondsLeft, float share)
    {
        int seconds = (int)secondsLeft;
        if (Appear(share, seconds))
            Write(days: 0, seconds / SecondsInMinute, seconds % SecondsInMinute, "00");
    }

    /// <summary>In hours and minutes, as "1d 02:05" or "3:07".</summary>
    internal void Show(TimeSpan left, float share)
    {
        int minutes = (int)left.TotalMinutes;
        if (Appear(share, minutes))
            Write(left.Days, minutes / MinutesInHour % HoursInDay, minutes % MinutesInHour, left.Days > 0 ? "00" : "0");
    }

    /// <summary>Whatever begins comes last in the column. True when the text is to be written anew.</summary>
    bool Appear(float share, int value)
    {
        if (share > 0 && !place.Active)
        {
            place.SiblingIndex = place.Parent!.Children.Count - 1;
            place.PopUp(AppearSeconds).Id(Kit.TweenId);
        }

        (place.Active, ring.Fill) = (share > 0, share);
        bool hasChanged = place.Active && value != written;
        written = place.Active ? value : -1;
        return hasChanged;
    }

    // Every second, so without making a string.
    void Write(int days, int large, int small, string largeFormat)
    {
        Span<char> letters = stackalloc char[24];
        int length = 0;
        if (days > 0)
        {
            days.TryFormat(letters, out length, provider: null);
            (letters[length++], letters[length++]) = ('d', ' ');
        }

        large.TryFormat(letters[length..], out int digits, largeFormat, provider: null);
        length += digits;
        letters[length++] = ':';
        small.TryFormat(letters[length..], out digits, "00", provider: null);
        text.Write(letters[..(length + digits)]);
    }
}
