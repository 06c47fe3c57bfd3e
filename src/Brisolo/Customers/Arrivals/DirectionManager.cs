namespace Brisolo;

/// <summary>
/// Little scenes in which somebody arrives and says what he wants. They wait for a free screen and for each other. What
/// follows a scene happens in any case, also when it could not be played.
/// </summary>
public sealed class DirectionManager : Singleton<DirectionManager>, IFeature
{
    const float CloseUp = 9.5f;             // the camera's size
    const float SecondsBeforeAnswer = 1;
    const float SecondsOfAnswer = 3;

    static readonly Vector3 AtHead = new(0, 1.2f, 0);
    static readonly Vector3 OverCook = new(0, 3, 0);

    readonly Queue<(DirectionCharacterType Type, SceneObject? Speaker, Action EndAction)> scenes = new();

    /// <summary>A scene plays, or waits for its turn.</summary>
    public bool IsDirecting => scenes.Count > 0;

    static Stage Stage => gameManager.CurStage;

    static WindowStack Windows => uiManager.Windows;

    static FollowCamera Camera => followCamera;

    static OrderBalloonManager Balloons => orderBalloonManager;

    /// <summary>The estate agent walks up to the player.</summary>
    public static void Play(Action endAction) => directionManager.Play(DirectionCharacterType.EstateAgent, null, endAction);

    /// <summary>The camera visits somebody who is here already.</summary>
    public void Play(DirectionCharacterType type, SceneObject? speaker, Action endAction)
    {
        scenes.Enqueue((type, speaker, endAction));
        if (scenes.Count == 1)
            StartRoutine(CheckPlay());
    }

    void IFeature.LeaveStage()
    {
        StopRoutine(nameof(CheckPlay));
        StopRoutine(nameof(WaitAfterEndDirection));
        Windows.Close<DirectionView>();
        Balloons.InActiveDirectionBalloon();
        while (IsDirecting)
            EndDirection();
    }

    protected override void OnWake() => Singletons.directionManager = this;

    static async Steps Introduce(DirectionCharacterType type, SceneObject speaker)
    {
        // The window opens before the camera is free again, or another visit would get in between.
        bool isThere = false;
        Camera.Focus(new FocusInfo(speaker) { IsBack = false, FocusTime = 0, Size = CloseUp, TargetOffset = AtHead, CompleteAction = Arrive });
        await Wait.Until(() => isThere);
        await Talk(type, speaker);

        // Before any other visit: the scene lasts until the camera is back.
        bool isBack = false;
        Camera.FocusFirst(new FocusInfo(Stage.Player.Object) { IsBack = false, FocusTime = 0, CompleteAction = () => isBack = true });
        await Wait.Until(() => isBack || gameManager.isLoading);

        void Arrive()
        {
            isThere = true;
            if (speaker.ActiveInHierarchy)
                Windows.Open<DirectionView>();
        }
    }

    /// <summary>Lasts until the player has answered.</summary>
    static async Steps Talk(DirectionCharacterType type, SceneObject speaker)
    {
        if (Windows.Get<DirectionView>() is not { IsOpen: true } view)
            return;
        Balloons.ActiveDirectionBalloon(type, speaker);
        await Wait.Until(() => view.Motion.HasEnded);
        view.ActiveButton(type);
        await Wait.While(() => view.IsOpen);
        Balloons.InActiveDirectionBalloon();
    }

    static async Steps WaitAfterEndDirection()
    {
        SceneObject cook = Stage.Player.Object;
        await Yielders.WaitForSeconds(SecondsBeforeAnswer);
        Balloons.ActiveDirectionBalloon(DirectionCharacterType.Player, cook);
        await Yielders.WaitForSeconds(SecondsOfAnswer);
        Balloons.InActiveDirectionBalloon();
        Common.Helper.ParticlePlay(ParticleType.DollerEffect, cook.Position + OverCook, cook);
    }

    async Steps CheckPlay()
    {
        while (scenes.TryPeek(out var scene))
        {
            StopRoutine(nameof(WaitAfterEndDirection));
            Balloons.InActiveDirectionBalloon();
            if (scene.Type == DirectionCharacterType.EstateAgent)
                await MeetEstateAgent();
            else if (scene.Speaker is { ActiveInHierarchy: true } speaker)
                await Introduce(scene.Type, speaker);
            if (!EndDirection())
                return;
        }
    }

    async Steps MeetEstateAgent()
    {
        await WindowStack.UntilScreenIsFree;
        Windows.Open<DirectionView>();
        SceneObject cook = Stage.Player.Object;
        DirectionCharacter agent = DirectionCharacter.Enter(
            DirectionCharacterType.EstateAgent, CustomerSpawner.PlaceToAppear(Stage.directionStartPosition, Stage.StreetEnd));
        await agent.Move(cook.Position);
        cook.TweenLookAt(agent.Object.Position with { Y = cook.Position.Y }, 0.2f);
        await Talk(DirectionCharacterType.EstateAgent, agent.Object);
        agent.Leave(Stage.StreetEnd);
        StartRoutine(WaitAfterEndDirection());
    }

    /// <summary>True when another scene was waiting. One that the end action asks for starts by itself.</summary>
    bool EndDirection()
    {
        Action endAction = scenes.Dequeue().EndAction;
        bool isNextWaiting = IsDirecting;
        endAction();
        return isNextWaiting;
    }
}
