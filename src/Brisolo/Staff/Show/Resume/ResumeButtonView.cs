/*
 * Fades a row of buttons through one CanvasGroup, which holds both their opacity and whether they
 * take presses. Set chooses the buttons and ends closed, so Open or OpenComplete must follow. Both
 * of these end in AcceptTaps, and Close undoes them at any moment.
 */
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The buttons below the résumé. They take no press until they can be seen, so that a tap that skips cannot also draw.</summary>
sealed class ResumeButtonView
{
    const float SKIP_BLOCK_TIME = 0.15f;    // seconds
    const float FADE_TIME = 0.5f;
    const float FADE_DELAY_TIME = 0.2f;
    const float Height = 96;

    readonly CanvasGroup _canvasGroup;
    readonly OfferButton BTN_OneDraw, BTN_MultiDraw;
    readonly string hireKey;

    /// <param name="hireKey">The text on the buttons that draw.</param>
    internal ResumeButtonView(SceneObject column, string hireKey)
    {
        this.hireKey = hireKey;
        SceneObject row = column.AddRow("Buttons");
        _canvasGroup = row.Add<CanvasGroup>();
        BTN_OneDraw = OfferButton.ForJewels(row, "OneMoreJewelButton", Helper.GetDrawCost(EDrawType.One), Height);
        BTN_MultiDraw = OfferButton.ForJewels(row, "MultiMoreJewelButton", Helper.GetDrawCost(EDrawType.Multi), Height);
        BTN_Confirm = row.AddButton("ConfirmButton", ButtonColor.Green, LocaleKey.DRAW_CONFIRM.Locale(), width: 230, height: Height);
    }

    internal Button BTN_Confirm { get; }

    internal void Init(Action oneDrawReAction, Action multiDrawReAction, Action confirmAction)
    {
        BTN_OneDraw.Button.OnClick(oneDrawReAction);
        BTN_MultiDraw.Button.OnClick(multiDrawReAction);
        BTN_Confirm.OnClick(confirmAction);
    }

    /// <summary>Several again only for whoever has just drawn several, and can pay for them.</summary>
    internal void Set(int drawCount, EDrawPlaceType placeType)
    {
        // Several are offered only if the draw reached MostStaff and Helper allows another. After
        // a full draw that cannot be repeated, the store offers a single one instead; outside the
        // store only the confirm button is left.
        bool isStore = placeType == EDrawPlaceType.Store, isMulti = drawCount >= DrawRoad.MostStaff && Helper.IsEnableDraw(EDrawType.Multi);
        BTN_OneDraw.Show(hireKey.Locale(DrawModel.GetDrawCount(EDrawType.One)), isStore && !isMulti);
        BTN_MultiDraw.Show(hireKey.Locale(DrawModel.GetDrawCount(EDrawType.Multi)), isStore && isMulti);
        Close();
    }

    /// <summary>
    /// Presses count after 0.2 + 0.5 = 0.7 seconds, when the fade is complete.
    /// </summary>
    internal void Open() => _canvasGroup.TweenAlpha(1, FADE_TIME).Delay(FADE_DELAY_TIME).OnDone(AcceptTaps);

    internal void OpenComplete()
    {
        // An Open that is still waiting or fading would otherwise run on beside the new tween.
        Tweens.Kill(_canvasGroup);
        _canvasGroup.Alpha = 1;
        // The opacity is already 1, so this tween changes nothing to the eye. It serves as a timer
        // of 0.15 seconds, and being tied to the group it is killed by Close like a fade.
        _canvasGroup.TweenAlpha(1, SKIP_BLOCK_TIME).OnDone(AcceptTaps);
    }

    internal void Close()
    {
        // Without the kill, a fade that ends later would call AcceptTaps and make hidden buttons
        // work.
        Tweens.Kill(_canvasGroup);
        (_canvasGroup.Alpha, _canvasGroup.Interactable, _canvasGroup.BlocksPresses) = (0, false, false);
    }

    void AcceptTaps() => _canvasGroup.Interactable = _canvasGroup.BlocksPresses = true;
}
