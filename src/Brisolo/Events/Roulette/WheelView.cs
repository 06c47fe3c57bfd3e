/*
 * Draws one wheel at a time and plays its spin. Build makes the parts once, and Show must come
 * before SpinTo, because it sets the wheel from which the slot width follows. SpinTo moves the
 * angle frame by frame through TurnTo, which flicks the pointer at each slot border, and SetAngle,
 * which turns the disc. Beside it OnFrame lets the pointer fall back and the lamps blink, faster
 * while isSpinning is set; the next Show clears that.
 */
using Brisolo.Content;

namespace Brisolo.Roulette;

/// <summary>The wheel on the screen: a disc with the prizes in a rim of lamps, and a pointer that every peg flicks aside.</summary>
public sealed class WheelView : Component
{
    const float Size = WheelPictures.Size;
    const float PrizeRadius = 0.295f * Size;
    const int Rounds = 5;
    const float SpinSeconds = 3.6f;
    const float RestSeconds = 0.7f;
    /// <summary>
    /// Must stay below a half, or the pointer could stop on a border or in the next slot. With 8
    /// slots of 45 degrees the wheel stops at most 15.75 degrees off the middle.
    /// </summary>
    const float OffCentre = 0.35f;          // of a slot's width, at most
    const float FlickDegrees = 24;
    const float FlickBackSpeed = 170;       // degrees a second
    const float CalmBlinks = 1.5f;          // a second
    const float WildBlinks = 9;

    /// <summary>
    /// One disc picture for each wheel, made when the wheel is first shown.
    /// </summary>
    readonly Dictionary<RouletteWheel, Picture> faces = [];
    Image disc = null!;
    SceneObject lamps = null!;
    SceneObject pointer = null!;
    Label hub = null!;
    ViewList<PrizeView> prizes = null!;
    RouletteWheel? wheel;
    float angle;
    float flick;
    float blinks;
    bool isSpinning;

    public IEnumerable<PrizeView> Prizes => prizes.Shown;

    public Rect RimOnScreen => lamps.Parent!.Get<UiRect>()!.ScreenRect;

    float SlotDegrees => 360f / wheel!.Slots.Count;

    internal static WheelView Build(SceneObject parent) =>
        parent.AddBox("Wheel").Sized(Size, Size + 20).Object.Add<WheelView>(static view => view.Build());

    internal void Show(RouletteWheel shown)
    {
        bool isSpecial = shown.Row.RouletteType == ERouletteType.Special;
        if (!faces.TryGetValue(shown, out Picture? face))
            faces[shown] = face = WheelPictures.Disc(shown.Slots.Count, isSpecial);

        // Or the pointer would rest on a doubled prize that was not won.
        if (shown != wheel)
            angle = 0;
        (wheel, disc.Picture, hub.Text, isSpinning) = (shown, face, isSpecial ? "x2" : "", false);
        hub.Object.Parent!.Find("Star")!.Active = !isSpecial;
        // Slot 0 lies at the top and the rest follow clockwise: of 8 slots, number 2 is at 90
        // degrees, to the right. SlotDegrees reads the wheel field, which therefore has to be set
        // before this.
        prizes.Show(Enumerable.Range(0, shown.Slots.Count), (view, place) =>
        {
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(place * SlotDegrees));
            view.Show(shown.PrizeAt(place).Arriving);
            view.Rect.AnchoredPosition = PrizeRadius * new Vector2(sin, cos);
        });
        // Needed even when the angle has not changed, because newly made prize views are not yet
        // turned upright.
        SetAngle(angle);
    }

    /// <summary>Turns clockwise, ever slower, until that slot lies under the pointer.</summary>
    internal async Steps SpinTo(int place)
    {
        // The start is folded into 0 to 360 and the goal lies five rounds below. Slot 2 of 8, hit
        // in its middle, gives 90 - 1800 = -1710; the next spin starts from there as 90.
        float from = ((angle % 360) + 360) % 360, to = ((place + Dice.Range(-OffCentre, OffCentre)) * SlotDegrees) - (Rounds * 360);
        (angle, isSpinning) = (from, true);
        for (float passed = 0; passed < SpinSeconds; passed += Clock.Delta)
        {
            // The power is the share of the way still to go: at half time 0.5 cubed, or 0.125, so
            // seven eighths are done.
            TurnTo(float.Lerp(to, from, MathF.Pow(1 - (passed / SpinSeconds), 3)));
            await Wait.NextFrame;
        }

        // The loop ends before its share reaches zero, so this last step puts the wheel exactly on
        // its goal.
        TurnTo(to);
        soundManager.PlayFXWithTaptic(SoundId.Roulette2);
        // This relies on the prize views being in the order of the slots.
        Prizes.ElementAt(place).Object.Pulse(RestSeconds);
        await Yielders.WaitForSeconds(RestSeconds);
    }

    protected override void OnFrame()
    {
        // A full flick of 24 degrees is gone after about 0.14 seconds.
        flick = Math.Max(0, flick - (FlickBackSpeed * Clock.Delta));
        pointer.LocalAngles = new Vector3(0, 0, flick);
        // Kept below 2, so the whole part is 0 or 1 and the ring of lamps jumps one lamp's
        // distance forth and back.
        blinks = (blinks + ((isSpinning ? WildBlinks : CalmBlinks) * Clock.Delta)) % 2;
        lamps.LocalAngles = new Vector3(0, 0, (int)blinks * 360f / WheelPictures.Lamps);
    }

    void TurnTo(float degrees)
    {
        // Slot middles lie on whole multiples, so the rounded value changes at the borders: with
        // 45 degrees, between 22 and 23. It must be compared before SetAngle overwrites the old
        // angle.
        if (MathF.Round(degrees / SlotDegrees) != MathF.Round(angle / SlotDegrees))
        {
            flick = FlickDegrees;
            soundManager.PlayFX(SoundId.Roulette1);
        }

        SetAngle(degrees);
    }

    /// <summary>The prizes stay upright like the cars of a big wheel: on its head a 6 would read as a 9.</summary>
    void SetAngle(float degrees)
    {
        disc.Object.LocalAngles = new Vector3(0, 0, angle = degrees);
        // Every child of the disc is turned back, so anything else put there would stay upright
        // too.
        foreach (SceneObject prize in disc.Object.Children)
            prize.LocalAngles = new Vector3(0, 0, -degrees);
    }

    void Build()
    {
        SceneObject rim = Object.AddPicture("Rim", "WheelRim").Rect.Pin(Anchor.Bottom).Object;
        lamps = rim.AddPicture("Lamps", "WheelLamps").Object;
        // The rim picture just fills the place until Show sets the face.
        disc = rim.AddPicture("Disc", "WheelRim");
        prizes = new(disc.Object, static parent =>
        {
            PrizeView prize = PrizeView.Build(parent, 104, 104);
            prize.Amount.Rimmed(Inks.Ink);
            return prize;
        });
        SceneObject middle = rim.AddPicture("Hub", "WheelHub").Object;
        middle.AddPicture("Star", "IconStar", 70);
        hub = middle.AddText("Times", "", TextSizes.Amount).Rimmed(Inks.Deep(Inks.Red));

        UiRect tongue = rim.AddPicture("Pointer", "WheelPointer").Rect;
        (tongue.Pivot, tongue.AnchoredPosition, pointer) = (new Vector2(0.5f, 0.66f), new Vector2(0, (Size / 2) - 10), tongue.Object);
    }
}
