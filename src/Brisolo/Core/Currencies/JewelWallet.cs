using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Jewels, tokens and tickets: one stock of each for all restaurants.</summary>
public sealed class JewelWallet : IFeature, ITellsState
{
    const string TicketKey = "Ticket";

    /// <summary>Jewels that stand for watching a video, and that a ticket is worth.</summary>
    public const int AD_JEWEL_USE_VALUE = 3;

    /// <summary>Jewels that the jewel guide gives.</summary>
    public const int JEWEL_GUIDE_COUNT = 3;

    int _ticket;
    long untold;

    public event Action? JewelChange;

    public event Action? TokenChange;

    public JewelBox Box { get; } = new();

    public long Jewel
    {
        get => Box.Jewel;
        set
        {
            SetJewel(value);
            JewelChange?.Invoke();
        }
    }

    /// <summary>How many of the jewels are set aside for the lesson that shows how to spend them. The screen does not count them yet.</summary>
    public long UnusableJewel { get; set; }

    /// <summary>What the screen shows.</summary>
    public long ToldJewel => Math.Max(Jewel - UnusableJewel - untold, 0);

    public long Token
    {
        get => Box.Token;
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

    /// <summary>Raises no event: for a caller that shows the new number in its own way.</summary>
    public void SetJewel(long value)
    {
        Box.Jewel = value;
        SaveJewelTokenFile();
    }

    public void SetToken(long value)
    {
        Box.Token = value;
        SaveJewelTokenFile();
    }

    public bool UseJewel(long amount)
    {
        if (Jewel < amount)
            return gameManager.Wallet.Refuse(ECurrencyType.Jewel);
        Jewel -= amount;
        return true;
    }

    /// <summary>Pays instead of watching a video.</summary>
    public bool UseJewelSkipAD() => UseJewel(AD_JEWEL_USE_VALUE);

    public bool UseToken(long amount)
    {
        if (Token < amount)
            return gameManager.Wallet.Refuse(ECurrencyType.Token);
        Token -= amount;
        return true;
    }

    /// <summary>Gives jewels that a window will tell of: they can be spent, but the screen counts them only after <see cref="Tell"/>.</summary>
    public void AddUntold(long amount)
    {
        untold += amount;
        SetJewel(Jewel + amount);
    }

    /// <summary>The window that tells of them comes once more: until then the screen does not count them.</summary>
    public void Untell(long amount) => untold += amount;

    /// <summary>The window has told of <paramref name="amount"/>: the screen may count them.</summary>
    public void Tell(long amount) => untold = Math.Max(untold - amount, 0);

    /// <summary>The guide's jewels: they appear on the screen only when they have flown there.</summary>
    public void AddJewelNoChangeUI(int addValue)
    {
        SetJewel(Jewel + addValue);
        UnusableJewel = addValue;
        AnalyticsHelper.Transaction("Jewel_Guide", gemGainAmount: addValue);
    }

    /// <summary>Lets everybody read jewels and tokens again.</summary>
    public void TellOfChange()
    {
        JewelChange?.Invoke();
        TokenChange?.Invoke();
    }

    /// <summary>Saves them, with the rest of the game, at the end of this frame. False when nothing can be written.</summary>
    public bool SaveJewelTokenFile() => gameManager.StageDataSave();

    void IFeature.Load() => _ticket = Preferences.GetIntWithin(TicketKey, 0, Save.StoredRange.Amount.Most);

    // No window tells here of what another restaurant has brought.
    void IFeature.EnterStage() => untold = 0;

    void ITellsState.TellState(JsonObject state)
    {
        state["jewel"] = Jewel;
        state["token"] = Token;
    }
}
