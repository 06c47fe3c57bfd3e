/*
 * Shows how much of one ordered food has been handed over. Build creates the row and its parts
 * once, and Refresh then writes one OrderProgress into them, so that a row can be used again for
 * another food. Refresh sets every part that varies, and nothing of the food shown before remains.
 */
using Brisolo.Content;

namespace Brisolo;

/// <summary>One food in the window of a phone order: a bar that fills as it is handed over.</summary>
public sealed class PhoneOrderFormView : Component
{
    const float PictureSize = 76;
    const float BarHeight = 30;
    const float CountWidth = 130;

    Image _orderImage = null!;
    Slider _orderSlider = null!;
    Label _orderValueText = null!;
    SceneObject GO_Completed = null!;

    public static PhoneOrderFormView Build(SceneObject parent)
    {
        SceneObject row = parent.AddRow("Food", gap: Layouts.Gap / 2);
        return row.Add<PhoneOrderFormView>(view =>
        {
            view._orderImage = row.AddPicture("Food", "Burger1", PictureSize);
            view.GO_Completed = view._orderImage.Object.AddPicture("Completed", "IconTicked", PictureSize / 2).Rect.Pin(Anchor.BottomRight).Object;
            view._orderSlider = row.AddGauge("Gauge");
            view._orderSlider.Object.Wide().GetOrAdd<UiRect>().Sized(0, BarHeight);
            view._orderValueText = row.AddBox("Count").Sized(CountWidth, PictureSize).Object.AddText("Text", "", TextSizes.Heading);
            view._orderValueText.Shrinks = true;
        });
    }

    public void Refresh(OrderProgress food)
    {
        _orderImage.Picture = Pictures.Of(food.Food);
        // The cast makes this a fraction: 20 of 53 fills about 0.38 of the bar, where whole
        // numbers would give 0 until the food is complete.
        _orderSlider.Value = food.Held / (float)food.Ordered;
        _orderSlider.Bar!.Object.Get<Image>()!.Picture = Pictures.Get(food.IsComplete ? "BarYellow" : "BarGreen");
        _orderValueText.Write($"<color=#119D5D>{food.Held}</color><color=#5F3C26>/{food.Ordered}</color>");
        // Follows the same IsComplete as the bar's colour, so tick and yellow bar appear together.
        GO_Completed.Active = food.IsComplete;
    }
}
