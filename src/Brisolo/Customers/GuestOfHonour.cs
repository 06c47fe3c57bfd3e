namespace Brisolo;

/// <summary>A finished restaurant gets a <see cref="CustomerVVIP"/>, who stays by the door with one of each dish.</summary>
public sealed class GuestOfHonour : Component
{
    const float Finished = 100;             // percent
    const float PopSeconds = 0.4f;
    const float SmallAtFirst = 0.1f;

    public CustomerVVIP Guest { get; set; } = null!;

    protected override void OnStart() => StartRoutine(Arrive());

    async Steps Arrive()
    {
        while (gameManager.StageProgress < Finished)
            await Wait.NextFrame;
        Guest.Object.Active = true;
        foreach (ItemType dish in gameManager.CurStage.FoodTypes[0].FoodTypes.Values)
            Guest.Hands.Put(objectPoolManager.PopFromPool(dish).Get<Item>()!);
        if (gameManager.isLoading)
            return;
        Guest.Object.PopUp(PopSeconds, SmallAtFirst);
        Common.Helper.ParticlePlay(ParticleType.ConfettiRain, Object.Position);
        followCamera.Focus(Object);
    }
}
