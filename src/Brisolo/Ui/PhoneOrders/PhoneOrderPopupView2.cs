/*
 * Names the restaurant where the order waits and starts the journey there. The base class supplies
 * the frame, customer and timer; the button closes this window before it hands over to
 * PhoneOrderHud.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Tells in which other restaurant a phone order waits, and offers to go there.</summary>
public sealed class PhoneOrderPopupView2 : PhoneOrderWindow
{
    Label _waitingText = null!;

    public override bool CanOpen => Manager.IsExistPhoneOrderAllStage;

    protected override void Build()
    {
        SceneObject body = AddFrameAndCustomer(width: 560);
        _waitingText = body.AddCard("Waiting").AddParagraph("Text", "", TextSizes.Heading);
        body.AddButton("GoButton", ButtonColor.Green, LocaleKey.GO.Locale()).OnClick(Go);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        // Written at each opening, since the stage can differ from last time. A negative id is
        // raised to 0 and gives the key Cafe_Name0.
        _waitingText.Text = LocaleKey.WAITING_IN.Locale($"Cafe_Name{Math.Max(Manager.CurrentPhoneOrderStageId, 0)}".Locale());
    }

    void Go()
    {
        Close();
        uiManager.PhoneOrders.StageChangeToPhoneOrder();
    }
}
