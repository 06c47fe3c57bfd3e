/*
 * Gives a ConditionalAd its button. A click goes straight to the limiter, which chooses between
 * the free draw and the video, so the view decides nothing and only repaints. Build must hand over
 * the limiter before the first OnEnable, which subscribes to Ticked and reads the model.
 */
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The rationed button: green while it is free, blue with the videos that are left, grey with the time to wait.</summary>
public sealed class ConditionalAdView : Component
{
    const string Video = "<size=140%><sprite=Picture/IconAd></size>";
    const string Waiting = "<sprite=Picture/IconClock>";

    ConditionalAd limiter = null!;
    Label TXT_State = null!;
    SceneObject GO_Reddot = null!;

    public Button BTN_AD { get; private set; } = null!;

    internal static ConditionalAdView Build(SceneObject parent, ConditionalAd limiter, float width) =>
        parent.AddButton("AdDrawButton", ButtonColor.Green, " ", width: width).OnClick(limiter.OnAdAction).Object.Add<ConditionalAdView>(view =>
        {
            (view.limiter, view.BTN_AD) = (limiter, view.Object.Get<Button>()!);
            (view.TXT_State, view.GO_Reddot) = (view.Object.GetInChildren<Label>(includeHidden: true)!, view.Object.AddRedDot());
        });

    protected override void OnEnable()
    {
        limiter.Ticked += Refresh;
        Refresh();
    }

    protected override void OnDisable() => limiter.Ticked -= Refresh;

    void Refresh()
    {
        ConditionalAdModel model = limiter.Model;
        // GetStatus has to come first: it may begin a new cycle, which changes the count and the
        // times read below. The free use is left out of the video count: with a limit of 3, the
        // button shows 2/2 after the free draw and 1/2 after one video.
        bool isReady = model.GetStatus() == EConditionAdState.Ready;
        (ButtonColor color, TXT_State.Text) = model switch
        {
            _ when !isReady => (ButtonColor.Gray, $"{Waiting} <size=80%>{Common.Helper.GetTimerShowDigit(model.TimeLeft)}</size>"),
            _ when model.CanFreeDraw() => (ButtonColor.Green, LocaleKey.Free.Locale()),
            { MaxAdCount: 0 } => (ButtonColor.Blue, $"{Video} {LocaleKey.Free.Locale()}"),
            _ => (ButtonColor.Blue, $"{Video} {model.RemainingAdCount}/{model.MaxAdCount - 1}"),
        };
        BTN_AD.Colored(color).Interactable = isReady;
        GO_Reddot.Active = isReady && model.CanFreeDraw();
    }
}
