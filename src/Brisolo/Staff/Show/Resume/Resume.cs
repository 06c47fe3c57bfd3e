using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The end of the show: the main staff's card, and below it the buttons that confirm or draw again.</summary>
sealed class Resume
{
    readonly ResumeInGameView _view;
    readonly ResumeButtonView _buttonView;

    internal Resume(SceneObject window)
    {
        SceneObject column = window.AddColumn("Resume", Anchor.Bottom).Add<ResumeFit>().Object;
        (_view, _buttonView) = (new ResumeInGameView(column), new ResumeButtonView(column, LocaleKey.NEW_EMPLOYMENT));
    }

    internal Button ConfirmButton => _buttonView.BTN_Confirm;

    internal void Init(Action oneDrawReAction, Action multiDrawReAction, Action confirmAction) =>
        _buttonView.Init(oneDrawReAction, multiDrawReAction, confirmAction);

    internal void Set(int drawCount, int staffId, EDrawPlaceType placeType, int duplicateCount)
    {
        _buttonView.Set(drawCount, placeType);
        _view.Set(StaffData.Insts[staffId], duplicateCount);
    }

    internal void Show()
    {
        _view.Open();
        _buttonView.Open();
    }

    internal void Skip()
    {
        _view.PlayGaugeAnimation();
        _buttonView.OpenComplete();
    }

    /// <summary>The card stays while the screen fades.</summary>
    internal void Close() => _buttonView.Close();
}
