using System.Globalization;
using Vantrel.Liftdeck.Analytics;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>The next step of a skill in a zone, and the ways to take it. It never takes money: the price button is the one payer.</summary>
public readonly record struct SkillStep(Skill Skill, Zone Zone, SlotLayout Layout)
{
    public int Level => Skill.Level(Zone);

    public Ladder Ladder => Skill.Ladder(Zone);

    public bool IsAtTop => Level >= Ladder.Steps;

    /// <summary>On an event workers can be trained before any is hired.</summary>
    public bool LacksWorker => Skill.NeedsWorker && !gameManager.IsEventStage() && gameManager.ZoneWorkerCount[(int)Zone] < 1;

    /// <summary>Not at the top level.</summary>
    public Price Price => Ladder.PriceAt(Level);

    /// <summary>It can be bought for money, by whoever has enough.</summary>
    public bool IsForMoney => !IsAtTop && !LacksWorker && Layout.SellsForPrice(Level) && Price.Currency != ECurrencyType.Jewel;

    /// <summary>It can be had, but for no money: only for a video, or the jewels in its place.</summary>
    public bool IsOnlyForVideo => IsAtVideoStep && Layout.HasVideoSteps && !LacksWorker;

    /// <summary>The level is one of those for a video, whether or not this panel also takes money for them.</summary>
    public bool IsAtVideoStep => !IsAtTop && SlotLayout.IsADUpgradeButton(Level);

    /// <summary>Takes the step that has just been paid for, or gives the price back.</summary>
    public bool Purchase(Price paid)
    {
        int level = Level;
        if (!Upgrade())
        {
            paid.GiveBack();
            return false;
        }

        if (paid.Currency != ECurrencyType.Jewel && (Layout.HasVideoSteps ? Skill.ReportB : Skill.Report) is { } report)
            AnalyticsHelper.Transaction(string.Format(CultureInfo.InvariantCulture, report, gameManager.StageId), Ladder.CostAt(level).itemCount);
        return true;
    }

    /// <summary>Takes the step for a video that was watched to its end.</summary>
    public bool UpgradeAD()
    {
        uiManager.canShowPlaque = false;
        bool isTaken = Upgrade();
        gameManager.CompleteRewardAd();
        AnalyticsForStageData.SetShowRewardAdCount(Skill.Video);
        VirtualJoystick.Instance?.JoystickClear();
        return isTaken;
    }

    bool Upgrade()
    {
        if (IsAtTop || !TryRaise())
            return false;
        gameManager.SaveInstanceData();
        soundManager.PlayFX(SoundId.Upgrade);
        uiManager.PlayPlaque(Skill.Plaque);
        Taptic.Light();
        return true;
    }

    // The level decides: a failure after it has risen spoils only the show.
    bool TryRaise()
    {
        int before = Level;
        try
        {
            Skill.Raise(Zone);
        }
        catch (Exception failure)
        {
            Log.Error($"The upgrade {Skill.Name} failed: ", failure);
        }

        return Level > before;
    }
}
