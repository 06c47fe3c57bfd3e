using Game.Staff;
using Vantrel.Statics;
using static Game.Tutorial.TutorialStep;

namespace Game.Tutorial;

/// <summary>Leads from the staff screen to the first draw, and back to put the new one to work.</summary>
static class DrawTutorial
{
    internal const int EnterStore = 0, StoreComes = 1, TakeFreeDraw = 2, ShowRuns = 3, LeaveStore = 4, ChooseCard = 5, OpenInfo = 6, PutToWork = 7, Done = 8;

    internal static Tutorial Row => new(
        ETutorialType.Draw,
        "draw_t_c_k",
        In<StaffView>(static screen => screen.BtnDraw.Object, LocaleKey.TUTORIAL_DRAW_STORE),
        Pause,
        In<DrawStoreView>(static store => store.DrawView.ConditionalAdView.Object, LocaleKey.TUTORIAL_DRAW_FREE),
        Pause,
        In<DrawStoreView>(static store => store.BtnDrawStoreClose.Object, LocaleKey.TUTORIAL_DRAW_BACK),
        In<StaffView>(static screen => screen.ScrollToWaitingForm()?.BtnSelect.Object, LocaleKey.TUTORIAL_DRAW_CARD),
        In<StaffView>(static screen => screen.SelectedForm?.BtnInfo.Object, LocaleKey.TUTORIAL_DRAW_INFO),
        In<StaffInfoView>(static info => info.BtnStaffInfoEquip.Object, LocaleKey.TUTORIAL_DRAW_EQUIP))
    {
        Applies = static () => StaffManager.IsOn,
        Remap = Remap,
    };

    /// <summary>The screens tell of every step, also when a star level has brought the show before the tutorial has begun.</summary>
    internal static void Play(int step)
    {
        if (TutorialManager.IsPlayingType(ETutorialType.Draw))
            TutorialManager.Play(ETutorialType.Draw, step);
    }

    /// <summary>A show may also tell of a star level, and come before the free draw, wherever the lesson has got to.</summary>
    internal static void GoOnAfterShow() =>
        Play(uiManager.Windows.Top is not DrawStoreView ? EnterStore : StaffManager.CanFreeDraw() ? TakeFreeDraw : LeaveStore);

    /// <summary>Without a free draw it goes straight to the cards, and it is over when nobody waits for a slot.</summary>
    static int Remap(int step)
    {
        if (step <= TakeFreeDraw && !StaffManager.CanFreeDraw())
            step = ChooseCard;
        return step >= ChooseCard && !StaffManager.Inventory.Waiting.Any() ? Done : step;
    }
}
