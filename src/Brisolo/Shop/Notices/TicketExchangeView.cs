/*
 * Trades all tickets for jewels in one press. Build makes the labels empty and OnOpen fills in the
 * ticket count and the jewels they bring. The button calls Exchange, which pays, empties the
 * tickets and closes the window.
 */
using Vantrel.Statics;

namespace Brisolo.Shop.UI;

/// <summary>Turns the tickets that a player still holds into jewels.</summary>
public sealed class TicketExchangeView : Window
{
    const int CountedIcons = 30;        // that many jewels or more fly as one swarm
    const int SwarmIcons = 50;

    Label tickets = null!;
    Label TMP_TicketExchangeAmount = null!;

    public override bool CanOpen => gameManager.Ticket > 0;

    public void Exchange()
    {
        // The jewels are read before the tickets are set to 0. If they come to 0, the tickets are
        // kept and the window just closes.
        long jewels = gameManager.TicketExchangeCount;
        if (jewels > 0)
        {
            (gameManager.Jewel, gameManager.Ticket) = (gameManager.Jewel + jewels, 0);
            // 29 jewels fly as 29 icons, while 30 or 3000 fly as 50. The cast to int loses
            // nothing, as it is reached only below 30.
            RewardFlights.Jewels(jewels < CountedIcons ? (int)jewels : SwarmIcons, TMP_TicketExchangeAmount.Object);
        }

        Close();
    }

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.TICKET_EXCHANGE_TITLE.Locale(), "RibbonBlue");
        SceneObject trade = body.AddRowCard("Trade");
        trade.AddPicture("Ticket", "IconTicket", 120);
        tickets = trade.AddLabel("Tickets", "", TextSizes.Amount);
        trade.AddPicture("Arrow", "IconArrowRight", 64);
        trade.AddPicture("Jewels", "IconJewels", 120);
        body.AddParagraph("Text", LocaleKey.TICKET_EXCHANGE_DESC.Locale());
        TMP_TicketExchangeAmount = body.AddButton("TicketsGetButton", ButtonColor.Green, 300, Buttons.UsualHeight)
            .OnClick(Exchange).Write("", TextSizes.Heading);
    }

    protected override void OnOpen()
    {
        tickets.Text = $"x{gameManager.Ticket}";
        TMP_TicketExchangeAmount.Text = Amounts.Of(ECurrencyType.Jewel, gameManager.TicketExchangeCount);
    }
}
