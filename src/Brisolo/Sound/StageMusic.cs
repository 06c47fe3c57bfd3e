namespace Brisolo;

/// <summary>Music belongs to a restaurant that serves customers, and so do their voices.</summary>
public sealed class StageMusic : IFeature
{
    AmbientArea[] zones = [];

    /// <summary>Off until a counter stands.</summary>
    public bool MayPlay { get; set; }

    /// <summary>Asked all the time, since so much decides it: where the player is, what is built, what he wants to hear.</summary>
    bool HearsCustomers =>
        MayPlay && UserOptions.EnableSound && !gameManager.isLoading && Array.Exists(zones, static zone => zone.IsHeard);

    /// <summary>Each counter that opens calls this; music that already plays goes on.</summary>
    public void Start()
    {
        MayPlay = true;
        if (!soundManager.BGMIsPlaying)
            soundManager.PlayBGM();
    }

    void IFeature.EnterStage() => zones = [.. gameManager.CurStage.Object.GetAllInChildren<AmbientArea>()];

    async Steps IFeature.Run()
    {
        Wait untilHeard = Wait.Until(() => HearsCustomers), whileHeard = Wait.While(() => HearsCustomers);
        while (true)
        {
            await untilHeard;
            soundManager.PlayAmbientBGM();
            await whileHeard;
            soundManager.StopAmbientBGM();
        }
    }

    void IFeature.LeaveStage() => (MayPlay, zones) = (false, []);
}
