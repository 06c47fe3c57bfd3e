/*
 * Feeds the TutorialManager, which looks up a row by its kind through Find, asks Applies, and
 * plays the steps by their place in the row. A step holds delegates, which the TutorialView calls
 * while it shows the step, so they look at the window on top at that moment and give null when it
 * is another one. Putting a step in between moves the numbers of those after it, and whoever calls
 * Play must follow.
 */
using Brisolo.Roulette;
using Game.RollingOffer;
using Game.StaffRoom;
using Vantrel.Statics;
using static Game.Tutorial.TutorialStep;

namespace Game.Tutorial;

/// <summary>Every tutorial, a row for each. A kind without a row counts as complete.</summary>
public static class TutorialTable
{
    // What the light shows, however near the camera is.
    const float WheelWithPointer = 1.1f;    // wheels
    /// <summary>
    /// Divided by the camera's units per pixel, so the circle keeps to the same piece of floor: at
    /// 0.01 it is 620 pixels wide, at 0.02 it is 310.
    /// </summary>
    const float StationWithGuests = 6.2f;   // metres

    /// <summary>
    /// Completion is saved under the key, so changing a key forgets who has finished. In the
    /// WorldMap row, step 1 is Pause, which may last as long as a window is open, and step 3 is
    /// past the end and completes the tutorial. The light on the pin is as wide as the pin's
    /// diagonal, so its corners lie inside: 60 by 80 gives 100.
    /// </summary>
    public static IReadOnlyList<Tutorial> Rows { get; } =
    [
        new(
            ETutorialType.Counter,
            "counter_t_c_k",
            Look(0, LocaleKey.TUTORIAL_LOOK_1),
            Look(1, LocaleKey.TUTORIAL_LOOK_2),
            Look(2, LocaleKey.TUTORIAL_LOOK_3))
        {
            Applies = IsFirstRestaurant,
        },
        new(
            ETutorialType.WorldMap,
            "worldmap_t_c_k",
            InHud("WorldMapButton", LocaleKey.TUTORIAL_MAP_BUTTON),
            Pause,
            In<WorldMapView>(static map => map.worldMapStages[map.FocusStageIndex].Object, LocaleKey.TUTORIAL_MAP_PIN) with
            {
                Spotlight = static () => TutorialManager.PointedAt?.Get<UiRect>()!.ScreenRect is { } pin ? (pin.Center, pin.Size.Length()) : null,
            })
        {
            Applies = IsFirstRestaurant,
        },
        new(
            ETutorialType.StaffRoom,
            "staffroom_t_c_k",
            InHud(StaffDoor.ButtonName, LocaleKey.TUTORIAL_STAFF_BUTTON),
            In<StaffRoomView>(static room => room.FirstStaffForm?.Object, LocaleKey.TUTORIAL_STAFF_CARD)),
        DrawTutorial.Row,
        new(
            ETutorialType.RollingOffer,
            "rollingoffer_t_c_k",
            InHud(RollingOfferDoor.ButtonName, LocaleKey.TUTORIAL_ROLLING_BUTTON),
            In<RollingOfferView>(static offers => offers.CurOffer?.Object, LocaleKey.TUTORIAL_ROLLING_CARD)),
        new(
            ETutorialType.SkinRoom,
            "skinroom_t_c_k",
            In<SkinRoomView>(static room => room.TutorialSkinRoomForm?.Object, LocaleKey.TUTORIAL_SKIN_CARD),
            In<SkinRoomView>(static room => room.BtnFree, LocaleKey.TUTORIAL_SKIN_FREE)),
        new(
            ETutorialType.BattlePath,
            "battlePath_t_c_k",
            InHud("StarBar", LocaleKey.TUTORIAL_PASS_BUTTON),
            In<BattlePathView>(static pass => pass.FirstFreeReward, LocaleKey.TUTORIAL_PASS_REWARD))
        {
            Applies = static () => IsFirstRestaurant() && BattlePathManager.Level >= 1,
        },
        new(
            ETutorialType.Roulette,
            "roulette_t_c_k",
            InHud("RouletteButton", LocaleKey.TUTORIAL_ROULETTE_BUTTON),
            In<RouletteView>(static roulette => roulette.FreeButton, LocaleKey.TUTORIAL_ROULETTE_SPIN) with
            {
                GapAbove = 20,      // over the note, not over the prizes
                Spotlight = static () => (uiManager.Windows.Top as RouletteView)?.Wheel.RimOnScreen is { } rim ? (rim.Center, WheelWithPointer * rim.Height) : null,
            }),
        new(ETutorialType.Delivery, "delivery_t_c_k", InHud("DeliveryButton", LocaleKey.TUTORIAL_DELIVERY_BUTTON)),
    ];

    /// <summary>
    /// The first row of a kind wins. Null makes IsCompleteTutorial true, and so IsEnableTutorial
    /// stops before it uses the missing row.
    /// </summary>
    public static Tutorial? Find(ETutorialType type)
    {
        for (int i = 0; i < Rows.Count; i++)
        {
            if (Rows[i].Type == type)
                return Rows[i];
        }

        return null;
    }

    /// <summary>
    /// Rows hold the method and not its result, so the restaurant is looked at again on each check.
    /// </summary>
    static bool IsFirstRestaurant() => gameManager.StageId == 0;

    /// <summary>
    /// The number picks the panel's object to lift. Without a station on the screen there is no
    /// light, though the step still plays.
    /// </summary>
    static TutorialStep Look(int look, string textKey) => In<LookPanel>(panel => panel.TutorialObjects[look], textKey) with
    {
        Spotlight = static () => uiManager.Windows.Top is LookPanel { StationOnScreen: { } station } ? (station, StationWithGuests / Camera.Main!.UnitsPerPixel) : null,
    };
}
