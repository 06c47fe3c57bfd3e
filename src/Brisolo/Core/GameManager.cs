using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// The controller of the game scene: what the restaurants share, from the purse to the saves. It has a file for each
/// subject; this one tells how the game begins and ends.
/// </summary>
public sealed partial class GameManager : Singleton<GameManager>, ITellsState
{
    bool isOpen;

    protected override void OnWake()
    {
        Singletons.gameManager = Instance;
        Common.Helper.IsPlayCreateAnimation = false;
        _stageManager = Object.GetOrAdd<StageManager>();
        Try(CountLaunch);
        Try(StarLevelManager.Init);
        Try(RemoteConfigSet);
        Load(_stageManager.Init);
        Load(_stageManager.ReturnToLastStage);
        Load(StageDataLoad);
        Load(LoadInstanceData);
        Load(LoadCurrencies);
        Load(LoadSkins);
    }

    /// <summary>By now everybody in the scene has woken: the restaurant may open, and find whomever it asks for.</summary>
    protected override void OnEnable()
    {
        if (isOpen)
            return;
        isOpen = true;
        if (_stageManager.Stages.Count > 0)
        {
            Load(SetStageObjects);
            Load(LevelObjectSetting);
            Try(StarExpCheck);
            Try(StarLevelManager.Set);
            Try(StageProgressCheck);
        }

        AllowSaving();
    }

    protected override void OnStart()
    {
        StartRoutine(SaveCoroutine());
        StartRoutine(CheckFlow());
        StartRoutine(LoadingCheck());
        StartRoutine(WarnWhenNothingIsSaved());
        StartRoutine(BoostRefresh());
    }

    /// <summary>Nothing happens in the restaurant while the player looks elsewhere.</summary>
    protected override void OnFocus(bool focused)
    {
        if (!focused)
            SaveInstanceData();
        Clock.Scale = focused ? 1 : 0;
    }

    protected override void OnQuit() => SaveInstanceData();

    protected override void OnDestroy() => StarLevelManager.UnInit();

    void ITellsState.TellState(JsonObject state)
    {
        state["stage"] = StageId;
        state["money"] = Money;
        state["jewel"] = Jewel;
        state["token"] = Token;
        state["starLevel"] = CurInstanceData?.stageStarLevel;
        state["starExp"] = CurInstanceData?.stageStarExp;
        state["flow"] = new JsonArray([.. StageFlowIndex]);
        state["progress"] = StageProgress;
    }
}
