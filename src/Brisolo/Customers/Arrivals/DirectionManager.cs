using System.Collections;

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

    static Stage Stage => Singletons.gameManager.CurStage;

    static WindowStack Windows => Singletons.uiManager.Windows;

    static FollowCamera Camera => Singletons.followCamera;

    static OrderBalloonManager Balloons => Singletons.orderBalloonManager;

    /// <summary>The estate agent walks up to the player.</summary>
    public static void Play(Action endAction) => Singletons.directionManager.Play(DirectionCharacterType.EstateAgent, null, endAction);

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

    static IEnumerator Introduce(DirectionCharacterType type, SceneObject speaker)
    {
        // The window opens before the camera is free again, or another visit would get in between.
        bool isThere = false;
        Camera.Focus(new FocusInfo(speaker) { IsBack = false, FocusTime = 0, Size = CloseUp, TargetOffset = AtHead, CompleteAction = Arrive });
        yield return Wait.Until(() => isThere);
        yield return Talk(type, speaker);

        bool isBack = false;
        Camera.Focus(new FocusInfo(Stage.Player.Object) { IsBack = false, FocusTime = 0, CompleteAction = () => isBack = true });
        yield return Wait.Until(() => isBack || Singletons.gameManager.isLoading);

        void Arrive()
        {
            isThere = true;
            if (speaker.ActiveInHierarchy)
                Windows.Open<DirectionView>();
        }
    }

    /// <summary>Lasts until the player has answered.</summary>
    static IEnumerator Talk(DirectionCharacterType type, SceneObject speaker)
    {
        if (Windows.Get<DirectionView>() is not { IsOpen: true } view)
            yield break;
        Balloons.ActiveDirectionBalloon(type, speaker);
        yield return Wait.Until(() => view.Motion.HasEnded);
        view.ActiveButton(type);
        yield return Wait.While(() => view.IsOpen);
        Balloons.InActiveDirectionBalloon();
    }

    static IEnumerator WaitAfterEndDirection()
    {
        SceneObject cook = Stage.Player.Object;
        yield return Yielders.WaitForSeconds(SecondsBeforeAnswer);
        Balloons.ActiveDirectionBalloon(DirectionCharacterType.Player, cook);
        yield return Yielders.WaitForSeconds(SecondsOfAnswer);
        Balloons.InActiveDirectionBalloon();
        Common.Helper.ParticlePlay(ParticleType.DollerEffect, cook.Position + OverCook, cook);
    }

    IEnumerator CheckPlay()
    {
        while (scenes.TryPeek(out var scene))
        {
            StopRoutine(nameof(WaitAfterEndDirection));
            Balloons.InActiveDirectionBalloon();
            if (scene.Type == DirectionCharacterType.EstateAgent)
                yield return MeetEstateAgent();
            else if (scene.Speaker is { ActiveInHierarchy: true } speaker)
                yield return Introduce(scene.Type, speaker);
            if (!EndDirection())
                yield break;
        }
    }

    IEnumerator MeetEstateAgent()
    {
        yield return WindowStack.UntilScreenIsFree;
        Windows.Open<DirectionView>();
        SceneObject cook = Stage.Player.Object;
        DirectionCharacter agent = DirectionCharacter.Enter(DirectionCharacterType.EstateAgent, Stage.directionStartPosition);
        yield return agent.Move(cook.Position);
        cook.TweenLookAt(agent.Object.Position with { Y = cook.Position.Y }, 0.2f);
        yield return Talk(DirectionCharacterType.EstateAgent, agent.Object);
        agent.Leave(Singletons.gameManager.ZoneCounters[0][0].customerOutPoint);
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
