/*
 * Builds a window of option rows and links whose values live in UserOptions. A press flips the
 * stored value and then calls Refresh, which redraws the three rows from UserOptions, so the rows
 * can't drift from what is stored. OnOpen hides what the device lacks and refreshes again, as
 * options may have changed while the window was closed.
 */
using Brisolo.SNSFollow;
using Brisolo.SNSFollow.UI;
using Rv;
using Vantrel.BuildTools;
using Vantrel.Statics;
using Zt;

namespace Brisolo.Game.UI;

/// <summary>The settings. It leaves out the rows and links that mean nothing on the device it runs on.</summary>
public sealed class SettingView : Window
{
    const float Width = 580;
    const float LinkHeight = 72;

    SettingRow sound = null!;
    SettingRow haptic = null!;
    SettingRow webIndexing = null!;
    SceneObject links = null!;

    /// <summary>On a desktop nobody is behind the publisher's pages and services.</summary>
    static bool HasPublisher => Platform.GetChannel() != StandIn.Channel;

    public static void ClickYSZC()
    {
        Log.Trace("隐私政策");
        Platform.OpenPrivacyPolicy();
    }

    public static void ClickYHXY()
    {
        Log.Trace("用户协议");
        Platform.OpenUserAgreementByWeb();
    }

    /// <summary>For a card of a network that lies in the settings.</summary>
    public static void OnClickSNSItemView(SNSFollowPopupItemView item) =>
        SNSFollowManager.FollowOrVisit(item.SNSTypeEnum, item.FollowButton.Object, item.Refresh);

    /// <summary>
    /// Stores the answer and redraws the row. Agreeing also stops the routine on gameManager that
    /// is looked up by the method's name, so that name has to match the one it was started under.
    /// Refresh touches all three rows, so they must exist by now.
    /// </summary>
    public void BrightDataAgree(bool agree)
    {
        UserOptions.EnableWebIndexing = agree;
        if (agree)
            gameManager.StopRoutine(nameof(DataSharing.BrightDataAreaCheck));
        Refresh();
    }

    /// <summary>
    /// Does more than redraw: it switches web indexing off in UserOptions. Build ends with it, so
    /// building the window clears that option.
    /// </summary>
    public void RefreshBrightSettingView() => BrightDataAgree(agree: false);

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SETTING_TITLE.Locale(), width: Width);
        // XOR with true flips the value: on becomes off, and off becomes on.
        sound = AddRow("Sound", "IconSound", LocaleKey.SETTING_SOUND, static () => UserOptions.EnableSound ^= true);
        haptic = AddRow("Haptic", "IconVibrate", LocaleKey.SETTING_HAPTIC, static () => UserOptions.EnableHaptic ^= true);

        // It only tells: consent is given elsewhere.
        webIndexing = AddRow("WebIndexing", "IconMenu", LocaleKey.SETTING_WEBINDEXING, static () => { });
        AddSteering(body.AddRowCard("Steering", "Well"));
        // AddLink puts its buttons into this column, so it has to be set before the first link.
        links = body.AddColumn("Links", gap: Layouts.Gap / 2);
        Button moreGame = AddLink("MoreGameButton", LocaleKey.MORE_GAMES);
        moreGame.Object.Add<MoreGame>(page => page._moreGame = moreGame);
        AddLink("PrivacyPolicyButton", LocaleKey.PRIVACY_POLICY).OnClick(ClickYSZC);
        AddLink("UserAgreementButton", LocaleKey.USER_AGREEMENT).OnClick(ClickYHXY);
        body.AddLabel("Version", $"Brisolo {BuildSetting.VERSION}", TextSizes.Small).Soft();
        RefreshBrightSettingView();

        // The combined action runs flip first and Refresh second; the other way round, the row
        // would show the value from before the press.
        SettingRow AddRow(string name, string icon, string titleKey, Action flip) => new(body, name, icon, titleKey.Locale(), flip + Refresh);
    }

    protected override void OnOpen()
    {
        haptic.Object.Active = Taptic.Shake != null;
        // Hiding the column takes all its links with it, so they need no switches of their own.
        webIndexing.Object.Active = links.Active = HasPublisher;
        Refresh();
    }

    static void AddSteering(SceneObject card)
    {
        card.AddPicture("Hand", "IconHand", 76);
        card.AddParagraph("Text", LocaleKey.SETTING_STEERING.Locale(), TextSizes.Small, Anchor.Left);
    }

    Button AddLink(string name, string textKey) => links.AddButton(name, ButtonColor.White, textKey.Locale(), height: LinkHeight);

    void Refresh()
    {
        sound.Show(UserOptions.EnableSound, UserOptions.EnableSound ? "IconSound" : "IconSoundOff");
        haptic.Show(UserOptions.EnableHaptic);
        webIndexing.Show(UserOptions.EnableWebIndexing);
    }
}
