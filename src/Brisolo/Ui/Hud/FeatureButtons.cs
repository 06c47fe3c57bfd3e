using Brisolo.Roulette;
using Game.Tutorial;

namespace Brisolo;

/// <summary>The buttons of the features that run by the calendar. Each waits for its feature, see <see cref="FeatureButton.Opens"/>.</summary>
public sealed class FeatureButtons
{
    internal FeatureButtons(SceneObject column)
    {
        Roulette = new FeatureButton(column, "RouletteButton", "IconWheel", ETutorialType.Roulette);
        Delivery = new FeatureButton(column, "DeliveryButton", "IconScooter", ETutorialType.Delivery);
    }

    public FeatureButton Roulette { get; }

    public FeatureButton Delivery { get; }

    public bool IsInviteOpen { get; internal set; }

    /// <summary>The usual wheel can always be spun; the special one pays double, and costs a video.</summary>
    public void RefreshRouletteIcon(ERouletteType curType, bool canSpinRv) =>
        (Roulette.RedDot.Active, Roulette.Caption.Text) = curType == ERouletteType.Special ? (canSpinRv, "x2") : (true, "");
}
