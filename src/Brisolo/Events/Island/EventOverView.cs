using Vantrel.Statics;

namespace Brisolo;

/// <summary>Asks whoever is still at an event that is over whether he really wants to leave.</summary>
public sealed class EventOverView : Window
{
    const float PictureSize = 150;

    EventOverNotice notice = null!;

    /// <summary>The way that he was about to take.</summary>
    public Action Leave { get; set; } = WorldMapManager.LeaveEvent;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.EVENT_OVER_TITLE.Locale(), hasCross: false, width: 560);
        body.AddPicture("Island", "IconPineapple", PictureSize);
        notice = new EventOverNotice(body);
        SceneObject answers = body.AddRow("Answers");
        answers.AddButton("LeaveButton", ButtonColor.Red, LocaleKey.EXIT_EVENT.Locale()).OnClick(() => Leave()).Object.Wide();
        CloseButton = answers.AddButton("StayButton", ButtonColor.Green, LocaleKey.EVENT_OVER_STAY.Locale()).OnClick(Close);
        CloseButton.Object.Wide();
    }

    protected override void OnOpen() => notice.Show(isOver: true);
}
