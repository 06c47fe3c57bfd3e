using Game.Staff;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Shortcuts for developers. A script calls each by its name: "cheat JewelCheat".</summary>
public sealed partial class GameManager
{
    public int CheatDay => Cheats.Day;

    public DateTime CheatNow => Calendar.LocalNow;

    public DateTime CheatUtcNow => Calendar.UtcNow;

    public void PlayMoneyCheat() => Money += Cheats.Money;

    public void PlayMoneyClearCheat() => Money = 0;

    public void JewelCheat() => Jewel += Cheats.Jewels;

    /// <summary>Tickets have become jewels.</summary>
    public void TicketCheat() => JewelCheat();

    public void JewelClearCheat() => Jewel = 0;

    public void TokenCheat() => Token += Cheats.Tokens;

    public void TokenClearCheat() => Token = 0;

    public void NoAdsABCheat() => Switches.ABNoAds = (Switches.ABNoAds + 1) % 2;

    public void MaxLevelUpCheat() => Cheats.FillStarLevel();

    public Routine StageChangeCheat(int stageId) => StartRoutine(Cheats.GoTo(stageId));

    /// <summary>The first <paramref name="count"/> of the staff room come to work, as soon as there is a staff office.</summary>
    public void StaffCheat(int count = int.MaxValue) => Cheats.UnlockStaff(count);

    /// <summary>Where staff is drawn: an epic one (0) or a legend, with the show.</summary>
    public void DrawCheat(int grade = 0) => Cheats.Draw(() => StaffManager.Draw(grade == 0 ? EStaffGradeType.Epic : EStaffGradeType.Legend));

    public void MultiDrawCheat(int drawCount = 5) => Cheats.Draw(() => StaffManager.MultiDraw(drawCount));

    /// <summary>Calls the rider (0) or the streamer (1).</summary>
    public void PhoneOrderCheat(int number = 0) => phoneOrderManager.Cheat(number);

    /// <summary>Makes both troubles due. Each attempt still fails half the time.</summary>
    public void TroubleCheat() => troubleManager.AppearTrouble(isLoadReward: false);

    public void SkipTutorialsCheat() => Cheats.SetTutorials(areComplete: true);

    /// <summary>Each plays again when its feature next asks for it.</summary>
    public void ForgetTutorialsCheat() => Cheats.SetTutorials(areComplete: false);

    public void UnlockSkinCheat(int id = 16) => ApplySkin(id);

    /// <summary>For pictures and tests: every button and boost at once. The buttons of locked features need not work.</summary>
    public void CrowdedHudCheat() => Cheats.CrowdHud();

    public void FrameRateCheat() => Vantrel.Util.FrameHelper.Init(useAvg: true, avgCount: Clock.FramesPerSecond);

    /// <summary>Draws the world with <paramref name="shortSide"/> pixels along the shorter side; without a number, with all.</summary>
    public void ResolutionCheat(int shortSide = int.MaxValue) => Vantrel.Core.App.SetResolution(shortSide);

    public void SetCheatDay() => Cheats.GoToNextDay();

    public void CreateFlowObjectForCheat() => FlowCheat.BuildNext();

    /// <summary>Builds and upgrades all that the restaurant offers, or only <paramref name="count"/> things, the cheapest first.</summary>
    public Routine BuildAllCheat(int count = int.MaxValue) => StartRoutine(Cheats.BuildAll(count));
}
