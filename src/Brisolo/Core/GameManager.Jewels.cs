using Vantrel.Statics;

namespace Brisolo;

/// <summary>Jewels, tokens and tickets: one stock of each for all restaurants.</summary>
public sealed partial class GameManager
{
    const string TicketKey = "Ticket";

    /// <summary>Jewels that stand for watching a video, and that a ticket is worth.</summary>
    public const int AD_JEWEL_USE_VALUE = 3;

    /// <summary>Jewels that the jewel guide gives.</summary>
    public const int JEWEL_GUIDE_COUNT = 3;

    readonly JewelBox jewels = new();

    int _ticket;

    public event Action? JewelChange;

    public event Action? TokenChange;

    public long Jewel
    {
        get => jewels.Jewel;
        set
        {
            SetJewel(value);
            JewelChange?.Invoke();
        }
    }

    /// <summary>Of the jewels, those that the guide gave and keeps for its own lesson.</summary>
    public long UnusableJewel { get; set; }

    public long Token
    {
        get => jewels.Token;
        set
        {
            SetToken(value);
            TokenChange?.Invoke();
        }
    }

    public int Ticket
    {
        get => _ticket;
        set => Preferences.SetInt(TicketKey, _ticket = value);
    }

    /// <summary>The jewels that all tickets together are worth.</summary>
    public long TicketExchangeCount => Math.Max(_ticket, 0) * (long)AD_JEWEL_USE_VALUE;

    /// <summary>Tells nobody, for whoever shows the new number in his own way.</summary>
    public void SetJewel(long value)
    {
        jewels.Jewel = value;
        SaveJewelTokenFile();
    }

    public void SetToken(long value)
    {
        jewels.Token = value;
        SaveJewelTokenFile();
    }

    public bool UseJewel(long amount)
    {
        if (Jewel < amount)
            return Refuse(ECurrencyType.Jewel);
        Jewel -= amount;
        return true;
    }

    /// <summary>Pays instead of watching a video.</summary>
    public bool UseJewelSkipAD() => UseJewel(AD_JEWEL_USE_VALUE);

    public bool UseToken(long amount)
    {
        if (Token < amount)
            return Refuse(ECurrencyType.Token);
        Token -= amount;
        return true;
    }

    /// <summary>The guide's jewels: they appear on the screen only when they have flown there.</summary>
    public void AddJewelNoChangeUI(int addValue)
    {
        SetJewel(Jewel + addValue);
        UnusableJewel = addValue;
    }
}
