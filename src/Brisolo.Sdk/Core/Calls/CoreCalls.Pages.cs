namespace Zt;

/// <summary>The publisher's pages and dialogs.</summary>
public static partial class CoreCalls
{
    extension(CoreBase core)
    {
        public void OpenActivityPage() => core.Send("openActivityPage");
        public void OpenActivityNotice() => core.Send("openActivityNotice");
        public void OpenRank() => core.Send("openRank");
        public void OpenUserAgreement() => core.Send("openUserAgreement");
        public void OpenPrivacyPolicy() => core.Send("openPrivacyPolicy");
        public void OpenUserAgreementByWeb() => core.Send("openUserAgreementByWeb");
        public void OpenUserAgreementNoCompany() => core.Send("openUserAgreementNoCompany");
        public void OpenFeedback() => core.Send("openFeedback");
        public void OpenMarketPlus(string url, string param) => core.Send("openMarketPlus", url, param);
        public void OpenUrl(string url) => core.Send("openUrl", url);
        public void OpenInnerUrl(string url) => core.Send("openInnerUrl", url);
        public void OpenDialogWeb(string url, string title) => core.Send("openDialogWeb", url, title);
        public void OpenActivityWeb(string url, string title) => core.Send("openActivityWeb", url, title);
        public bool Fastmark() => core.Ask<bool>("isCommentSupport");
        public void JumpComment() => core.Send("launchAppComment");
        public bool IsSupportJumpComment() => core.Ask<bool>("isCommentSupport");
        public int openDeepLink(string openUrl) => core.Ask<int>("openDeepLink", openUrl);
        public int openZfbDp() => core.Ask<int>("openZfbDp");
        public void ShowYXDebugDialog() => core.Send("showYXDebugDialog");
        public void PullLaunchAppList(string url) => core.Send("pullLaunchAppList", url);
        public void OpenWebGLGame(string url) => core.Send("OpenWebGLGame", url);
        public void OpenClientCenter(string title, string loginId) => core.Send("openClientCenter", title, loginId, true);
        public bool OpenNotificationSettings() => core.Ask<bool>("openNotificationSettings");
        public void OpenRealNameAuth() => core.Send("openAuth");
        public void ShowBlackDialog() => core.Send("checkAndShowDialogIfBlacklist");
        public void ShowTipDialog(string title, string tipContent) => core.Send("showTipDialog", title, tipContent);

        public void OpenFeedback(string loginId, string title) =>
            core.Send("openFeedback", string.IsNullOrEmpty(title) ? [loginId] : [loginId, title]);
    }
}
