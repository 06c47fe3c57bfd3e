/*
 * Decides how each reward of the current restaurant's pass stands, and hands it out. StateOf joins
 * the saved claims, the open tracks and the star level into one state, on which Waiting, Claim,
 * the red dot and the cells all rest. Claim gives the prizes of a waiting reward and records its
 * id under the track. Unlock opens a track for one restaurant after a video. Load must run before
 * anything asks for a state, since it creates the save file.
 */
using System.Text.Json.Nodes;
using Brisolo.Save;
using Brisolo.Scripting;
using Game.Tutorial;
using Rv;
using Vantrel.Statics;
using Vantrel.Util;
using Vantrel.Util.STM;

namespace Brisolo;

/// <summary>The star pass of the current restaurant: for each level a free reward, and one on each of two tracks that a video opens.</summary>
public sealed class BattlePathManager : IFeature, ITellsState
{
    SaveFile<Claims> file = null!;

    /// <summary>
    /// The order carries meaning: the numbers index the track names, are added to sprite ids, and
    /// track - 1 is the track beside. The names go into the unlock keys and the button names.
    /// </summary>
    public enum EBattlePathType
    {
        Free,
        Manager,
        Ceo,
    }

    public static BattlePathManager Instance => GameFeatures.Get<BattlePathManager>();

    public static EBattlePathType[] Tracks { get; } = Enum.GetValues<EBattlePathType>();

    public static bool IsOpen => BattlePathHelper.IsOpenMainView;

    /// <summary>
    /// Counts from 0, like the levels of the pass, and is 0 as well where the restaurant has no
    /// data.
    /// </summary>
    public static int Level => gameManager.CurInstanceData?.stageStarLevel ?? 0;

    /// <summary>The rewards that can be taken now, from the first level on.</summary>
    public IEnumerable<(int Level, EBattlePathType Track)> Waiting =>
        from level in Enumerable.Range(0, IsBeginner ? 0 : BattlePathHelper.LevelsOf(gameManager.StageId))
        from track in Tracks
        where StateOf(level, track) == EClaimState.Waiting
        select (level, track);

    // The first minutes belong to the restaurant.
    static bool IsBeginner => gameManager.StageId == 0 && Level == 0;

    /// <summary>For the plain player: he fetches what waits.</summary>
    public static IEnumerable<Errand> Errands(Habits habits) => uiManager.ProgressUI.Object.Active
        ? Instance.Waiting.Take(1).Select(static next =>
            new Errand("claim from the pass") { Buttons = ["StarBar", BattlePathCell.ButtonName(next.Level, next.Track)] })
        : [];

    public static void Open()
    {
        // A beginner gets no answer at all, while a restaurant without a pass gets a toast.
        if (IsBeginner || !PopupMoment.IsNow(isForceOpen: false, TutorialManager.IsPlayingType(ETutorialType.BattlePath)))
            return;
        if (BattlePathHelper.LevelsOf(gameManager.StageId) == 0)
            SimpleToastMessage.Show(LocaleKey.COMMING_SOON.Locale());
        else
            uiManager.Windows.Open<BattlePathView>();
    }

    /// <summary>
    /// Three ways in: the free track needs nothing, a video leaves a mark for one restaurant
    /// (Manager3 for stage 3), and a product is asked for without naming a restaurant.
    /// </summary>
    public static bool IsUnlocked(EBattlePathType track) => track == EBattlePathType.Free
        || GameCtrl.inst.GetHBJJ_Info_Unlock($"{track}{gameManager.StageId}")
        || (track == EBattlePathType.Manager ? gameManager.Products.HasBattlePath1 : gameManager.Products.HasBattlePath2).Current;

    /// <summary>
    /// Takes the stage from the caller, who noted it before the video began.
    /// </summary>
    public static void Unlock(EBattlePathType track, int stageId)
    {
        GameCtrl.inst.SetHBJJ_Info($"{track}{stageId}");
        Storage.Save();
    }

    /// <summary>
    /// The first match wins, so a claimed reward stays Claimed whatever else changes. With the
    /// player at level 4 and both upper tracks open, the Ceo reward of level 5 is Ahead, and that
    /// of level 3 is Behind until the Manager reward of level 3 is taken.
    /// </summary>
    public EClaimState StateOf(int level, EBattlePathType track) =>
        IsClaimed(level, track) ? EClaimState.Claimed
        : !IsUnlocked(track) ? EClaimState.Locked
        : level > Level ? EClaimState.Ahead
        : track == EBattlePathType.Ceo && !IsClaimed(level, EBattlePathType.Manager) ? EClaimState.Behind
        : EClaimState.Waiting;

    /// <summary>What a reward would bring now, or has brought.</summary>
    public Prize[] ShownAt(int level, EBattlePathType track)
    {
        Prize[] prizes = BattlePathHelper.PrizesOf(gameManager.StageId, level, track);
        // Before the claim the sum follows the room in the purse; after it, the recorded sum is
        // shown, because the purse has changed since.
        if (!IsClaimed(level, track))
            return Prize.ArrivingOf(prizes);
        // Without a recorded sum the card falls back to the full prize from the table.
        return file.Value.money.GetValueOrDefault(track)?.TryGetValue(StarLevelData.IdOf(gameManager.StageId, level), out int money) == true
            ? [.. prizes.Select(prize => prize.Type == ERewardType.Money ? prize with { Value = money } : prize)]
            : prizes;
    }

    /// <summary>Marks and gives in one save. False when the reward does not wait.</summary>
    public bool Claim(int level, EBattlePathType track)
    {
        // Asks again instead of relying on what the card shows, so a second press on the same
        // reward gives nothing.
        if (StateOf(level, track) != EClaimState.Waiting)
            return false;
        int id = StarLevelData.IdOf(gameManager.StageId, level);
        foreach (Prize prize in BattlePathHelper.PrizesOf(gameManager.StageId, level, track))
        {
            // Must be worked out before Give: the money given takes up room in the purse, and
            // Arriving would then tell a smaller sum.
            if (prize.Type == ERewardType.Money)
                file.Value.money.GetOrNew(track)[id] = prize.Arriving.Value;
            prize.Give();
        }

        file.Value.claimed.GetOrNew(track).Add(id);
        file.Save();
        return true;
    }

    /// <summary>
    /// Has to be called whenever a claim may have changed what waits; the window does so as it
    /// closes.
    /// </summary>
    public void RefreshRedDot() => uiManager.ProgressUI.RefreshRedDot(Waiting.Any());

    void IFeature.Load() => file = new SaveFile<Claims>(nameof(BattlePathManager));

    void IFeature.OpenStage()
    {
        uiManager.ProgressUI.Init(Open);
        RefreshRedDot();
    }

    /// <summary>
    /// The two counts differ in reach: waiting looks at the current restaurant alone, claimed adds
    /// up the ids of all restaurants.
    /// </summary>
    void ITellsState.TellState(JsonObject state) => state["pass"] = new JsonObject
    {
        ["waiting"] = Waiting.Count(),
        ["claimed"] = file.Value.claimed.Values.Sum(static levels => levels.Count),
    };

    /// <summary>
    /// A track on which nothing was ever claimed has no list yet, which counts as not claimed.
    /// </summary>
    bool IsClaimed(int level, EBattlePathType track) =>
        file.Value.claimed.GetValueOrDefault(track)?.Contains(StarLevelData.IdOf(gameManager.StageId, level)) == true;

    /// <summary>
    /// The ids are made of stage and level together, so one list per track serves all restaurants.
    /// </summary>
    sealed class Claims
    {
        /// <summary>The ids of the star levels.</summary>
        [Within(0, 999_999)] public Dictionary<EBattlePathType, List<int>> claimed = [];

        /// <summary>The money that came with them. Earlier versions did not write it down.</summary>
        [Within(0, int.MaxValue)] public Dictionary<EBattlePathType, Dictionary<int, int>> money = [];
    }
}
