using Vantrel.Liftdeck.Ads;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>
/// The ways to draw. Each pays and gives in one frame, and only then asks for the show. Those that can be refused say
/// whether anybody was won: if not, nothing was paid.
/// </summary>
public sealed class DrawController(DrawService service)
{
    const float SecondsBetweenDraws = 0.1f;

    readonly List<int> unshown = [];
    bool isVideoPlaying;
    double freeAgainAt;

    /// <summary>Somebody was won and should be shown; the flag says that the show is still on the screen.</summary>
    public event Action<EDrawPlaceType, bool>? DrawEvent;

    public bool IsDrawing => isVideoPlaying || Clock.Now < freeAgainAt;

    /// <summary>The last batch that brought anybody.</summary>
    public IReadOnlyList<int> SortedNewDrawStaffId { get; private set; } = [];

    public bool CanDraw() => !IsDrawing && !transitionManager.isTransitioning;

    public bool OneDraw(bool isReDraw) => DrawForJewels(EDrawType.One, isReDraw);

    public bool MultiDraw(bool isReDraw) => DrawForJewels(EDrawType.Multi, isReDraw);

    public bool FreeOneDraw() => CanDraw() && Show(service.Draw(EDrawPackType.New, EDrawMethodType.Free, 1, isReward: true));

    public bool TutorialOneDraw() => CanDraw() && Show(service.ForceDraw(EDrawMethodType.Tutorial, EStaffGradeType.Magic, 1, isReward: true));

    /// <summary><paramref name="completeAd"/> is called only when a watched video has brought somebody.</summary>
    public void AdDraw(Action completeAd)
    {
        if (!CanDraw())
            return;
        isVideoPlaying = true;
        AdsHelper.RewardedVideo.Show(EPlacement.staff_hire, "", _ => Watched(), Ended);

        void Watched()
        {
            if (Show(service.Draw(EDrawPackType.New, EDrawMethodType.Ad, DrawModel.GetDrawCount(EDrawType.AD), isReward: true)))
                completeAd();
            gameManager.CompleteRewardAd();
            AnalyticsForStageData.SetShowRewardAdCount(EPlacement.staff_hire);
        }

        void Ended()
        {
            isVideoPlaying = false;
            VirtualJoystick.Instance?.JoystickClear();
        }
    }

    // A pack is paid for already, so it is never refused.
    public void DrawJuniorIAP(int count) =>
        Show(service.Draw(EDrawPackType.Junior, EDrawMethodType.JuniorPack, count, isReward: false), EDrawPlaceType.IAP);

    public void DrawSeniorIAP(int count) =>
        Show(service.Draw(EDrawPackType.Senior, EDrawMethodType.SeniorPack, count, isReward: false), EDrawPlaceType.IAP);

    public void GradeMultiDraw(EStaffGradeType[] grades) =>
        Show(service.ForceMultiDraw(EDrawMethodType.Tutorial, grades, isReward: false), EDrawPlaceType.IAP);

    /// <summary>Whoever is won this way waits for the show of the star level.</summary>
    public void DrawNoPaidNoDirection(EDrawPackType pack) => unshown.AddRange(service.Draw(pack, EDrawMethodType.LevelUp, 1, isReward: false));

    /// <summary>What a show from that place has to present, once: the last batch, or all that star levels have brought.</summary>
    public int[] TakeResult(EDrawPlaceType place)
    {
        if (place != EDrawPlaceType.LevelUp)
            return [.. SortedNewDrawStaffId];
        int[] ids = [.. unshown.Order()];
        unshown.Clear();
        return ids;
    }

    bool DrawForJewels(EDrawType type, bool isReDraw)
    {
        if (!CanDraw())
            return false;
        if (!Helper.IsEnableDraw(type))
        {
            CurrencyButtonView.TellOfTooFewJewels();
            return false;
        }

        IReadOnlyList<int> won = service.Draw(EDrawPackType.New, EDrawMethodType.Gem, DrawModel.GetDrawCount(type), isReward: true);
        if (won.Count > 0)
            Pay(type);
        return Show(won, EDrawPlaceType.Store, isReDraw);
    }

    static void Pay(EDrawType type)
    {
        int cost = Helper.GetDrawCost(type);
        gameManager.Jewel -= cost;
        AnalyticsHelper.Transaction($"Draw_{type}", spentAmount: cost);
        AnalyticsHelper.SendWhereToUseTutorialJewel(EWhereToUse.StaffHire, $"{type}");
    }

    bool Show(IReadOnlyList<int> won, EDrawPlaceType place = EDrawPlaceType.Store, bool isReDraw = false)
    {
        freeAgainAt = Clock.Now + SecondsBetweenDraws;
        if (won.Count == 0)
            return false;
        SortedNewDrawStaffId = won;
        DrawEvent?.Invoke(place, isReDraw);
        return true;
    }
}
