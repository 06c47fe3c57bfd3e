using Vantrel.Statics;

namespace Brisolo.UI;

/// <summary>The labels that rise over the cook when he wins something, one for each currency.</summary>
public sealed class GetCurrencyUIManager : Singleton<GetCurrencyUIManager>
{
    const float _startPosY = -0.5f;
    const float _endPosY = 0.5f;
    static readonly Vector3 OverHead = new(0, 3.6f, 0);     // clear of the sign that says his hands are full

    readonly Dictionary<ECurrencyType, GetCurrencyUI> _getCurrencyUISet = [];

    /// <summary>A gain rises over the cook right now. Whatever lies on the screen there makes room for it.</summary>
    public bool IsShowing
    {
        get
        {
            foreach (GetCurrencyUI label in _getCurrencyUISet.Values)
            {
                if (label.Object.Active)
                    return true;
            }

            return false;
        }
    }

    public static void ShowCurrencyUI(long value, ECurrencyType _currencyType) =>
        Instance?._getCurrencyUISet.GetValueOrDefault(_currencyType)?.Show(value, _startPosY, _endPosY);

    protected override void OnWake()
    {
        foreach (ECurrencyType currency
            in (ReadOnlySpan<ECurrencyType>)[ECurrencyType.Money, ECurrencyType.Money_Event, ECurrencyType.Jewel, ECurrencyType.Token])
            _getCurrencyUISet[currency] = GetCurrencyUI.Build(Object, currency);
    }

    protected override void OnLateFrame()
    {
        if (gameManager.CurStage.OrNull()?.Player is { } cook)
            Object.Position = cook.Object.Position + OverHead;
    }
}
