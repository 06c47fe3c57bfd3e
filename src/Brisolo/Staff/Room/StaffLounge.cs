/*
 * Keeps a 3D room far from the play area, with a lamp, a camera and one animated model per seat.
 * Build makes all seats empty and inactive; StageSet then furnishes the room for a stage and fills
 * the seats, while Welcome brings in one newcomer with a pop and a wave. Being enabled starts a
 * loop that lets the seated models dance now and then. The "Waving" flag on each animator keeps
 * those dances from cutting into a welcome.
 */
using Brisolo.Content;
using Game.Staff;

namespace Game.StaffRoom;

/// <summary>The room behind the cards, far from the restaurant and with a camera of its own. Whoever is unlocked sits in it.</summary>
sealed class StaffLounge : Component
{
    const float SecondsBetweenDances = 12;
    const float LongestHesitation = 2;      // seconds, so that they don't all move at once
    const float SecondsToWave = 2.25f;
    const float Fade = 0.1f;
    const float GrowSeconds = 0.25f;

    static readonly Vector3 Middle = new(0, 1.15f, 0);
    static readonly Vector2 Extent = new(8.7f, 6.6f);       // metres that must be in sight
    static readonly string[] StaffKeyDance = ["Shake", "Hi", "Lookaround"];

    /// <summary>
    /// Runs parallel to StaffRoomModel.Seats: the same index names the seat, its model and the
    /// staff member, so the order must not change.
    /// </summary>
    readonly List<Animator> _aniStaffs = [];
    Camera camera = null!;
    (int StageId, SceneObject Model)? room;

    internal static StaffLounge Build()
    {
        var place = new SceneObject("StaffLounge", active: false) { LocalPosition = Offstage.Lounge };
        new SceneObject("Lamp", place) { LocalAngles = new Vector3(44, 36, 0) }.Add<Sun>();
        return place.Add<StaffLounge>(lounge =>
        {
            lounge.camera = Offstage.AddCamera(place, "LoungeCamera", Middle, new Vector3(27, 45, 0));
            foreach ((float x, float z, float facing, _) in StaffRoomModel.Seats)
            {
                var seat = new SceneObject("Seat", place, active: false);
                (seat.LocalPosition, seat.LocalAngles) = (new Vector3(x, 0, z), new Vector3(0, facing, 0));
                lounge._aniStaffs.Add(seat.Add<Animator>());
            }
        });
    }

    /// <summary>Furnishes the room for a stage and seats its staff.</summary>
    internal void StageSet(int stageId, IReadOnlyList<StaffRoomInst> staff)
    {
        Furnish(stageId);
        for (int index = 0; index < _aniStaffs.Count; index++)
            Seat(index, staff.ElementAtOrDefault(index) is { IsUnlock: true }, skin => skin.ChangeStageSkin(staff.ElementAtOrDefault(index)));
    }

    /// <summary>
    /// Does nothing when the stage is already furnished. With no room yet, the comparison with null
    /// fails and the first one is built.
    /// </summary>
    internal void Furnish(int stageId)
    {
        if (room?.StageId == stageId)
            return;
        room?.Model.Destroy();
        room = (stageId, StaffRoomModel.AddTo(Object, Crews.ColorOf(stageId)));
    }

    /// <summary>Seats somebody who was drawn, or nobody.</summary>
    internal void Seat(int index, StaffInst? staff) => Seat(index, staff != null, skin => skin.Change(staff?.ID ?? (int)StaffSkinId.Unknown));

    /// <summary>Moves the camera so that the room fills that part of the screen.</summary>
    internal void FitInto(Rect area) => RoomFit.Aim(camera, Extent, area);

    /// <summary>
    /// An index without a seat is ignored. The seat must become active before the pop and the wave,
    /// since it stays hidden while its owner is locked.
    /// </summary>
    internal void Welcome(int index)
    {
        if (_aniStaffs.ElementAtOrDefault(index) is not { } model)
            return;
        model.Object.Active = true;
        model.Object.PopUp(GrowSeconds);
        StartRoutine(CoNewStaffDance(index));
        Sparkle(index);
    }

    internal void Sparkle(int index)
    {
        if (_aniStaffs.ElementAtOrDefault(index) is { } model)
            Common.Helper.ParticlePlay(ParticleType.StaffUpgradeEffect, model.Object.Position + (Vector3.UnitY / 2));
    }

    protected override void OnEnable() => StartRoutine(DanceNowAndThen());

    /// <summary>
    /// Dresses the model even when the seat stays empty, so that Welcome only has to show it.
    /// Unlike Welcome it does not check the index, which must belong to a seat.
    /// </summary>
    void Seat(int index, bool isThere, Action<StaffSkin> dress)
    {
        Animator model = _aniStaffs[index];
        dress(model.Object.GetOrAdd<StaffSkin>());
        model.Graph = StaffRoomModel.Seats[index].IsStool ? PersonClips.OnStool : PersonClips.OnSofa;
        // A wave that was cut short would leave the flag set, and CoStaffDance would then pass
        // this seat over.
        model.SetBool("Waving", false);
        model.Object.Active = isThere;
    }

    async Steps DanceNowAndThen()
    {
        while (true)
        {
            // The routines are started, not awaited, so the hesitations overlap. Each is over
            // after at most 2 seconds, well before the next round at 12.
            for (int index = 0; index < _aniStaffs.Count; index++)
                StartRoutine(CoStaffDance(index));
            await Yielders.WaitForSeconds(SecondsBetweenDances);
        }
    }

    async Steps CoStaffDance(int index)
    {
        // The moment to start is drawn once, before the first check: a draw of 0.5 gives a wait of
        // 1 second.
        for (double start = Clock.Now + (Dice.Value * LongestHesitation); Clock.Now < start;)
            await Wait.NextFrame;

        // Nobody shakes on a stool.
        int first = StaffRoomModel.Seats[index].IsStool ? 1 : 0;
        // Checked after the wait, because the seat may have emptied or a welcome begun meanwhile.
        // On a stool the draw starts at 1, which leaves out "Shake".
        if (_aniStaffs[index] is { IsLive: true } model && !model.GetBool("Waving"))
            model.CrossFade(StaffKeyDance[Dice.Range(first, StaffKeyDance.Length)], Fade);
    }

    async Steps CoNewStaffDance(int index)
    {
        _aniStaffs[index].SetBool("Waving", true);
        _aniStaffs[index].CrossFade("Waving", Fade);
        await Yielders.WaitForSeconds(SecondsToWave);
        _aniStaffs[index].SetBool("Waving", false);
        // The flag has to be cleared first, or this dance would be skipped.
        await CoStaffDance(index);
    }
}
