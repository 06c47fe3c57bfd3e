using Brisolo.Content;

namespace Brisolo;

/// <summary>A small stage far from the restaurant, with a camera of its own. While it is switched on, a model dances there under confetti.</summary>
sealed class SkinPodium : Component
{
    const string Dance = "Dance_3";
    const float SecondsBetweenDances = 10;
    const float CameraSize = 2.1f;          // metres
    const float AimHeight = 0.5f;          // metres

    static readonly Vector3 CameraAngles = new(14, 0, 0);
    static readonly Vector3 BehindModel = new(0, -0.6f, 2.5f);      // no confetti in his face

    ParticleSystem? _unlockParticle;

    internal PlayerSkin Model { get; private set; } = null!;

    internal static SkinPodium Build()
    {
        var place = new SceneObject("SkinPodium", active: false) { LocalPosition = Offstage.Podium };
        Models.AddTo(place, "Podium");
        Offstage.AddCamera(place, "PodiumCamera", new Vector3(0, AimHeight, 0), CameraAngles, hasRays: true).Size = CameraSize;
        return place.Add<SkinPodium>(podium =>
        {
            podium.Model = new SceneObject("Model", place) { LocalAngles = new Vector3(0, 180, 0) }.Add<PlayerSkin>();
            var confetti = new SceneObject("Confetti", place) { LocalPosition = BehindModel, LocalScale = new Vector3(0.45f) };
            podium._unlockParticle = Effects.AddTo(confetti, "ConfettiRain");
        });
    }

    protected override void OnEnable()
    {
        _unlockParticle?.Play();
        StartRoutine(PlayerModelDance());
    }

    async Steps PlayerModelDance()
    {
        while (true)
        {
            Model.Animator?.Play(Dance);
            await Yielders.WaitForSeconds(SecondsBetweenDances);
        }
    }
}
