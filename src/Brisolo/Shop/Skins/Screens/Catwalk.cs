/*
 * Sets up a separate scene with its own camera, lamp and confetti, and keeps a dressed model
 * dancing in it. Build leaves the scene inactive; enabling it starts the dance loop. Dance and
 * ShowOff both go through Start, which replaces the running loop kept in coDance, so one loop at a
 * time drives the animator.
 */
using Brisolo.Content;
using Brisolo.OnBoarding;

namespace Brisolo;

/// <summary>The stage behind the skin screens, far from the restaurant and with a camera of its own. The cook dances on it.</summary>
sealed class Catwalk : Component
{
    const float SecondsBetweenDances = 12;
    const float SecondsToShowOff = 3.4f;
    const float Fade = 0.15f;

    static readonly Vector3 Middle = new(0, 0.98f, 0);
    static readonly Vector2 Extent = new(4.2f, 3.3f);       // metres that must be in sight
    static readonly Vector3 Facing = new(0, 180, 0);
    static readonly string[] KeyDance = ["Dance_1", "Dance_2", "Dance_3"];
    static readonly string[] KeyChangeCloth = [CafeOpening.CHANGE_CLOTH, CafeOpening.NONE_CHANGE_CLOTH];

    Camera camera = null!;
    ParticleSystem? _ptcUnlock;
    Routine? coDance;

    internal PlayerSkin Model { get; private set; } = null!;

    internal static Catwalk Build()
    {
        // Inactive while it is put together, since OnEnable starts the dance, and that reads
        // Model, which is set only further down.
        var place = new SceneObject("Catwalk", active: false) { LocalPosition = Offstage.Shows };
        Models.AddTo(place, "Catwalk").LocalAngles = Facing;
        new SceneObject("Lamp", place) { LocalAngles = new Vector3(38, 22, 0) }.Add<Sun>();
        return place.Add<Catwalk>(stage =>
        {
            stage.camera = Offstage.AddCamera(place, "CatwalkCamera", Middle, new Vector3(14, 0, 0));
            stage.Model = new SceneObject("Model", place).Add<PlayerSkin>();
            stage._ptcUnlock = Effects.AddTo(new SceneObject("Confetti", place) { LocalScale = new Vector3(0.45f) }, "ConfettiRain");
        });
    }

    internal void FitInto(Rect area) => RoomFit.Aim(camera, Extent, area);

    internal void FaceFront() => Model.Object.LocalAngles = Facing;

    internal void Dance() => Start(KeepDancing(after: 0));

    /// <summary>He twirls or cheers in what he has just put on, and then dances on.</summary>
    internal void ShowOff()
    {
        // The animator is null until the model is first dressed, and then nothing is played. The
        // loop waits 3.4 seconds before its first dance, so that it doesn't fade this move out
        // early.
        Model.Animator?.Play(Dice.Pick(KeyChangeCloth));
        Start(KeepDancing(SecondsToShowOff));
    }

    internal void Celebrate()
    {
        _ptcUnlock?.Play();
        soundManager.PlayFX(SoundId.Upgrade);
        Taptic.Light();
    }

    protected override void OnEnable() => Dance();

    /// <summary>
    /// Without the stop, two loops would cut into each other's dances. When the stage isn't live no
    /// loop is started; OnEnable does that later.
    /// </summary>
    void Start(Steps dances)
    {
        coDance?.Stop();
        if (IsLive)
            coDance = StartRoutine(dances);
    }

    /// <summary>
    /// Endless, and ended only from outside. The animator is read anew on each round, so a model
    /// that has been dressed again in the meantime is the one that dances.
    /// </summary>
    async Steps KeepDancing(float after)
    {
        await Yielders.WaitForSeconds(after);
        while (true)
        {
            Model.Animator?.CrossFade(Dice.Pick(KeyDance), Fade);
            await Yielders.WaitForSeconds(SecondsBetweenDances);
        }
    }
}
