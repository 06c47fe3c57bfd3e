using System.Globalization;

namespace Brisolo;

/// <summary>Tells what somebody still wants: a line for each food, with its picture and how many.</summary>
public sealed class OrderBalloon : HeadBalloon
{
    const float Width = 96;
    const float LineHeight = 44;
    const float Margin = 8;
    const float LetterSize = 36;
    const int LongestText = 256;

    readonly Label text;

    public OrderBalloon(SceneObject parent, string name)
        : base(parent, name, Width, LineHeight) => text = Body.Object.AddText("Order", "", LetterSize);

    /// <summary>Pops up, as high as the order is long. It keeps its size while the lines disappear.</summary>
    public void ShowOver(Vector3 person, Dictionary<ItemType, int> order)
    {
        Write(order);
        Body.Sized(Width, (order.Count * LineHeight) + (2 * Margin));
        ShowOver(person);
    }

    public void Write(Dictionary<ItemType, int> order)
    {
        Span<char> letters = stackalloc char[LongestText];
        int length = 0;
        foreach ((ItemType item, int count) in order)
        {
            if (length > 0)
                letters[length++] = '\n';
            letters[length..].TryWrite(CultureInfo.InvariantCulture, $"<sprite={item}> {count}", out int written);
            length += written;
        }

        text.Write(letters[..length]);
    }
}
