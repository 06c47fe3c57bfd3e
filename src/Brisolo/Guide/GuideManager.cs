using System.Text.Json.Nodes;
using Brisolo.Scripting;
using Vantrel.Localize;

namespace Brisolo;

/// <summary>
/// Leads a new player through the first day of the first restaurant, one step after the other: a line of text, and an
/// arrow over the place to go to. How a step is shown is in GuideManager.Steps.cs.
/// </summary>
public sealed partial class GuideManager : Singleton<GuideManager>, IFeature, ITellsState
{
    GuideArrow _guideArrow = null!;
    Guide? shown;

    /// <summary>What the player is to do now.</summary>
    public GuideIndex GuideIndex { get; set; }

    /// <summary>Whether arrows on the screen lead to what is out of sight, those to a trouble too. Every hint allows them again.</summary>
    public bool showGuideArrowUI { get; set; } = true;

    /// <summary>Where the arrow points to now, if anywhere.</summary>
    public SceneObject? Target => shown?.transform;

    /// <summary>The part of the screen in which the player must see where he is to go.</summary>
    internal Rect ShownAt => _guideArrow.PlaceOnScreen;

    /// <summary>Where it leads the player with what he carries, if anywhere.</summary>
    public StorageZone? Delivery => shown?.Delivery;

    /// <summary>Whether it leads him to something that he can only do with free hands.</summary>
    public bool NeedsFreeHands => shown is { NeedsFreeHands: true };

    /// <summary>The player has done something. If it is what the guide asked for, the guide goes on, and this is true.</summary>
    public static bool Finish(GuideIndex step, bool showNext = true)
    {
        if (gameManager.StageId != 0 || Instance?.GuideIndex != step)
            return false;
        gameManager.GuideInActiveEvent?.Invoke();
        gameManager.GuideNextEvent?.Invoke();
        if (showNext)
            gameManager.GuideActiveEvent?.Invoke(true);
        return true;
    }

    /// <summary>Shows the present step, as soon as and as long as the player can do it.</summary>
    public void Active(bool cameraMove)
    {
        showGuideArrowUI = true;
        StopRoutine(nameof(Lead));
        StartRoutine(Lead(), nameof(Lead));
    }

    public void InActive()
    {
        shown = null;
        uiManager.InActiveGuide();
        InActiveArrow();
    }

    public void InActiveArrow() => _guideArrow.InActive();

    /// <summary>Goes on to the next step. Whoever calls this says when it is shown: often there is something to see first.</summary>
    public void NextGuide()
    {
        StopRoutine(nameof(Lead));
        GuideIndex++;
        gameManager.SaveInstanceData();
    }

    /// <summary>Puts away what the last step has put away.</summary>
    public void DisableGuide() =>
        Array.ForEach(StepAt(GuideIndex - 1)?.disableObject ?? [], static thing => thing.Active = false);

    /// <summary>Takes up the guide where it was left. It waits by itself for what is not there yet.</summary>
    public void Resume()
    {
        DisableGuide();
        gameManager.GuideActiveEvent?.Invoke(true);
    }

    /// <summary>A change of language gives the label the first hint that it ever had: this brings back the present one.</summary>
    public void FontRefresh() => StartRoutine(ShowHintAgain());

    protected override void OnWake()
    {
        Singletons.guideManager = this;
        PrepareTimer();
    }

    void IFeature.OpenStage() => Resume();

    void IFeature.LeaveStage()
    {
        StopRoutine(nameof(Lead));
        InActive();
    }

    protected override void OnStart()
    {
        _guideArrow = objectPoolManager.PopFromPoolGuideArrow(default).Get<GuideArrow>()!;
        _guideArrow.Init();
        gameManager.GuideActiveEvent += Active;
        gameManager.GuideInActiveEvent += InActive;
        gameManager.GuideNextEvent += NextGuide;
        FontManager.Instance.RegisteListener(FontRefresh);
    }

    protected override void OnDestroy()
    {
        _guideArrow.OrNull()?.UnInit();
        FontManager.Instance.UnregisteListener(FontRefresh);
        if (gameManager is not { } game)
            return;
        game.GuideActiveEvent -= Active;
        game.GuideInActiveEvent -= InActive;
        game.GuideNextEvent -= NextGuide;
    }

    async Steps ShowHintAgain()
    {
        await Wait.NextFrame;
        if (shown is { transform: not null } step)
            uiManager.ActiveGuide(step.textID);
    }

    void ITellsState.TellState(JsonObject state) => state["guide"] = (int)GuideIndex;
}
