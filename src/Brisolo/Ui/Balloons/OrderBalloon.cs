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

    public OrderBalloon(SceneObject parent, string name)
        : base(parent, name, Width, LineHeight)
    {
        for (int i = 0; i < lines.Length; i++)
            lines[i] = new Line(Body.Object, i);
    }

    /// <summary>Pops up, as high as the order is long. It keeps its size while the lines go.</summary>
    public void ShowOver(Vector3 person, Dictionary<ItemType, int> order)
    {
        Write(order);
        Body.Sized(Width, (order.Count * LineHeight) + (2 * Margin));
        ShowOver(person);
    }

    public void Write(Dictionary<ItemType, int> order)
    {
        int written = 0;
        foreach ((ItemType item, int count) in order)
            lines[written++].Write(item, count);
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
            food.Picture = Pictures.Get($"{item}");
            count.Text = $"{left}";
        }

        internal void Clear() => row.Object.Active = false;
    }
}
