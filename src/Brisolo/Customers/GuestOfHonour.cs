namespace Brisolo;

/// <summary>A finished restaurant gets a <see cref="CustomerVVIP"/>, who stays by the door with one of each dish.</summary>
public sealed class GuestOfHonour : Component
{
    const float Finished = 100;             // percent
    const float PopSeconds = 0.4f;
    const float SmallAtFirst = 0.1f;

    public CustomerVVIP Guest { get; set; } = null!;

    static GameManager Game => Singletons.gameManager;

    protected override void OnStart() => StartRoutine(Arrive());

    async Steps Arrive()
    {
        while (Game.StageProgress < Finished)
            await Wait.NextFrame;
        Guest.Object.Active = true;
        foreach (ItemType dish in Game.CurStage.FoodTypes[0].FoodTypes.Values)
            Guest.Hands.Put(Singletons.objectPoolManager.PopFromPool(dish).Get<Item>()!);
        if (Game.isLoading)
            return;
        Guest.Object.PopUp(PopSeconds, SmallAtFirst);
        Common.Helper.ParticlePlay(ParticleType.ConfettiRain, Object.Position);
        Singletons.followCamera.Focus(Object);
    }
}
