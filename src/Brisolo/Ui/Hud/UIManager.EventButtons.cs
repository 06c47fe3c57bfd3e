namespace Brisolo;

/// <summary>The buttons of the roulette and of the delivery game. Both games are switched off as this one ships.</summary>
public sealed partial class UIManager
{
    public bool IsRouletteOpen { get; private set; }

    public bool IsDeliveryOpen { get; private set; }

    public void ActiveRouletteBtn(bool active) => IsRouletteOpen = active;

    public void OpenDeliveryButtonUI(bool isAnimation) => IsDeliveryOpen = true;
}
