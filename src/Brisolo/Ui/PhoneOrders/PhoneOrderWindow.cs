/*
 * Builds the head of a phone order window and keeps its customer and clock up to date. A derived
 * Build calls AddFrameAndCustomer first, which fills the fields that OnOpen writes to and returns
 * the body for further content. While the order runs, the hud's Ticked event refreshes the timer;
 * closing the window reports back to the same hud.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the two windows of a phone order share: who has ordered, and the time that is left.</summary>
public abstract class PhoneOrderWindow : Window
{
    const float PortraitSize = 132;

    Image IMG_Profile = null!;
    Label name = null!;
    Label timer = null!;

    protected static PhoneOrderManager Manager => phoneOrderManager;

    public override void FillWithSample() => ShowCustomer(OrderCustomerType.DeliveryCustomer);

    protected SceneObject AddFrameAndCustomer(float width)
    {
        SceneObject body = AddFrame(LocaleKey.PHONE_ORDER.Locale(), "RibbonRed", width: width);
        SceneObject head = body.AddRow("Customer");
        IMG_Profile = head.AddBust("Profile", "PortraitDelivery", PortraitSize);
        SceneObject texts = head.AddColumn("Texts", Anchor.Left, gap: 0);
        name = texts.AddLabel("Name", "").Soft();
        SceneObject time = texts.AddRow("Time", Anchor.Left, Layouts.Gap / 2);
        time.AddPicture("Clock", "IconClock", TextSizes.Amount);
        timer = time.AddLabel("Timer", "", TextSizes.Amount);
        uiManager.PhoneOrders.Ticked += RefreshTimer;
        return body;
    }

    protected override void OnOpen()
    {
        // Without a record the head keeps the customer it showed last.
        if (Manager.Record is { } order)
            ShowCustomer(order.Type);
        // Ticked comes only with the next change of time, so the label is filled here at once.
        RefreshTimer();
    }

    /// <summary>
    /// This puts out the button's red dot and, if the camera was with the customer, brings it back
    /// to the cook.
    /// </summary>
    protected override void OnClose() => uiManager.PhoneOrders.OnPopupClosed();

    void RefreshTimer() => timer.Write(uiManager.PhoneOrders.Time);

    void ShowCustomer(OrderCustomerType type)
    {
        // Only TableCustomer gets the streamer's picture and name; every other type is shown as
        // the delivery customer.
        bool isStreamer = type == OrderCustomerType.TableCustomer;
        IMG_Profile.Picture = Common.Helper.GetSprite(isStreamer ? SpriteId.Streamer : SpriteId.Delivery);
        name.Text = (isStreamer ? LocaleKey.DIRECTION_CHARACTER_3 : LocaleKey.DIRECTION_CHARACTER_2).Locale();
    }
}
