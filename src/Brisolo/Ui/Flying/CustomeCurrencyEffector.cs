using Vantrel.UI;

namespace Brisolo;

/// <summary>Sends what the player has earned to its icon on the screen, wherever that lies by now.</summary>
public sealed class CustomeCurrencyEffector : CurrencyEffector
{
    /// <summary>From where icons spring, when nobody says anything else.</summary>
    public UiRect? SpreadCenterPoint { get; set; }

    /// <summary>The icon that they fly to.</summary>
    public UiRect? AbsorbCenterPoint { get; set; }

    protected override void OnWake()
    {
        if (SpreadCenterPoint.Exists())
            SetSpreadPoint_FromUI(MiddleOf(SpreadCenterPoint));
    }

    protected override void Aim()
    {
        if (AbsorbCenterPoint.Exists())
            SetAbsorbPoint_FromUI(MiddleOf(AbsorbCenterPoint));
    }

    static Vector3 MiddleOf(UiRect rect) => rect.Object.ToWorld(new Vector3(rect.LocalRect.Center, 0));
}
