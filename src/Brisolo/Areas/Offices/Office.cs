namespace Brisolo;

/// <summary>A room that opens its panel for the cook who steps before the desk.</summary>
public abstract class Office : Component
{
    const float StepsAway = 1;              // metres

    static readonly Wait UntilNothingElseShows = Wait.Until(static () =>
        PlayerSpot.IsPlayerFree
        && (uiManager.Windows.Top is { Kind.IsSheet: true } || (WindowStack.IsScreenFree && !followCamera.IsFocusing)));

    Routine? invitation;
    long openedInFrame;

    /// <summary>The cook stands before the desk.</summary>
    public bool HasVisitor { get; private set; }

    public abstract void OpenUI();

    public abstract void CloseUI();

    /// <summary>Opens the panel once the camera has shown all that is new: a panel would hold it up half way.</summary>
    public void Invite(bool isJustBuilt)
    {
        if (invitation is not { IsDone: false })
            invitation = StartRoutine(WaitAndOpen(isJustBuilt));
    }

    protected override void OnEnable() => openedInFrame = Clock.Frame;

    protected override void OnTriggerEnter(Volume other)
    {
        HasVisitor |= PlayerSpot.IsPlayer(other);

        // Whoever has just paid for it stands here already: then its pad decides.
        bool walksIn = Clock.Frame > openedInFrame + 1;
        if (PlayerSpot.IsPlayer(other) && walksIn && !gameManager.isLoading && !gameManager.StageChangeWait)
            Invite(isJustBuilt: false);
    }

    protected override void OnTriggerLeave(Volume other)
    {
        if (!PlayerSpot.IsPlayer(other))
            return;
        HasVisitor = false;
        invitation?.Stop();
        SeeOff();
    }

    protected virtual void Welcome(bool isJustBuilt) => OpenUI();

    protected virtual void SeeOff() => CloseUI();

    async Steps WaitAndOpen(bool isJustBuilt)
    {
        await UntilNothingElseShows;
        Welcome(isJustBuilt);
        if (!HasVisitor)
            StartRoutine(SeeOffFromRim());
    }

    // The pad was wider than the mat: whoever paid at its rim is served without having come in, so he never leaves, either.
    async Steps SeeOffFromRim()
    {
        SceneObject cook = PlayerSpot.Player.Object;
        Vector3 served = cook.Position;
        while (!HasVisitor && Vector3.Distance(cook.Position, served) < StepsAway)
            await Wait.NextFrame;
        if (!HasVisitor)
            SeeOff();
    }
}
