using Brisolo.Content;

namespace Brisolo;

/// <summary>Tells what somebody still wants: a line for each food, with its picture and how many.</summary>
public sealed class OrderBalloon : HeadBalloon
{
    const int MostLines = (int)EFoodType.Total;
    const float Width = 92;
    const float LineHeight = 44;
    const float Margin = 6;
    const float PictureSize = 62;           // food is photographed with some air around it

    readonly Line[] lines = new Line[MostLines];

    public OrderBalloon(SceneObject parent, string name, bool leansLeft = false)
        : base(parent, name, Width, LineHeight, leansLeft: leansLeft)
    {
        for (int i = 0; i < lines.Length; i++)
            lines[i] = new Line(Body.Object, i);
    }

    public void ShowOver(Vector3 person, Dictionary<ItemType, int> order, SceneObject? station = null)
    {
        Write(order);
        ShowOver(person, station);
    }

    /// <summary>The balloon is as high as what is left of the order.</summary>
    public void Write(Dictionary<ItemType, int> order)
    {
        int written = 0;
        foreach ((ItemType item, int count) in order)
            lines[written++].Write(item, count);
        // An order that is complete goes with its balloon, which must not shrink to nothing first.
        if (written == 0)
            return;
        Body.Sized(Width, (written * LineHeight) + (2 * Margin));
        while (written < lines.Length)
            lines[written++].Clear();
    }

    readonly struct Line
    {
        readonly UiRect row;
        readonly Image food;
        readonly Label count;

        internal Line(SceneObject balloon, int number)
        {
            row = balloon.AddBox($"Line{number + 1}").Band(Anchor.Top, Margin + (number * LineHeight), LineHeight);
            food = row.Object.AddPicture("Food", "Burger1", PictureSize);
            food.Rect.Pin(Anchor.Left, -3);
            count = row.Object.AddText("Count", "", 36);
            count.Rect.Stretch(left: Width / 2);
        }

        internal void Write(ItemType item, int left)
        {
            row.Object.Active = true;
            food.Picture = Pictures.Of(item);
            count.Write($"{left}");
        }

        internal void Clear() => row.Object.Active = false;
    }
}
