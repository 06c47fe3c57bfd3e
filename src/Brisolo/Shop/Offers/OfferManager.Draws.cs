using Brisolo.Shop;
using Game.Staff;
using Game.Tutorial;
using static Brisolo.OfferInfoType;

namespace Brisolo;

/// <summary>The offers of draw packs follow one another without a gap, and go by the calendar, not by the time played.</summary>
public sealed partial class OfferManager
{
    /// <summary>How many packs may be bought while such an offer stays; -1 is no limit.</summary>
    public const int DrawJuniorPackMaxCount = -1;
    public const int DrawSeniorPackMaxCount = 10;

    const string DrawOrderKey = "Offer_RollingDrawOrder_Index";
    const string PacksBoughtKey = "Offer_DrawPack_Purchase";
    const float SecondsAfterStart = 1.5f;
    const float SecondsAfterCheck = 2;

    static readonly OfferInfoType[] _rollingDrawOffers = [DRAW_JUNIOR, DRAW_SENIOR, DRAW_JUNIOR_30, DRAW_SENIOR_50];

    public int DrawPackCount
    {
        get => Preferences.GetInt(PacksBoughtKey);
        set
        {
            Preferences.SetInt(PacksBoughtKey, value);
            if (running?.Draw is { } offer && IsSoldOut(offer))
                running.Exit(offer);
        }
    }

    public static int PackLimitOf(ProductFamily family) => family switch
    {
        ProductFamily.DrawJunior => DrawJuniorPackMaxCount,
        ProductFamily.DrawSenior => DrawSeniorPackMaxCount,
        _ => -1,
    };

    /// <summary>Opens the next draw offer, unless one runs or the player is still learning to draw.</summary>
    public void OfferHrRoom()
    {
        bool knowsDraws = StaffManager.IsOn && !TutorialManager.IsEnableTutorial(ETutorialType.Draw);
        if (!knowsDraws || running is not { IsAnyWaiting: false, Draw: null } || SavedOffer.Has(OfferType.DRAW))
            return;

        int index = Preferences.GetIntWithin(DrawOrderKey, 0, _rollingDrawOffers.Length - 1);
        running.OpenPopup(_rollingDrawOffers[index]);
        Preferences.SetInt(DrawOrderKey, (index + 1) % _rollingDrawOffers.Length);
    }

    /// <summary>Sets the draw offer's countdown by the calendar again.</summary>
    public void DrawOfferCheck()
    {
        if (running == null || !StaffManager.IsOn)
            return;

        if (running.Draw is not { } member || SavedOffer.Of(OfferType.DRAW) is not { } saved)
            Common.Helper.CheckPlayTime(SecondsAfterCheck, OfferHrRoom);
        else if (saved.HasExpired)
            running.Exit(member);
        else
            running.Resume(saved);
    }

    protected override void OnFocus(bool focused)
    {
        if (focused)
            DrawOfferCheck();
    }

    bool IsSoldOut(OfferInfoType offer) =>
        PackLimitOf(Products.Of(OfferInfo.All[offer].productName).Family) is > 0 and var limit && DrawPackCount >= limit;

    void LoadDrawOffer(RunningOffers offers)
    {
        if (StaffManager.IsOn && SavedOffer.Of(OfferType.DRAW) is { HasExpired: false } saved && !IsSoldOut(saved.Member))
        {
            offers.Resume(saved);
            return;
        }

        SavedOffer.Delete(OfferType.DRAW);
        if (StaffManager.IsOn)
            Common.Helper.CheckPlayTime(SecondsAfterStart, OfferHrRoom);
        else
            Preferences.Delete(DrawOrderKey);
    }
}
