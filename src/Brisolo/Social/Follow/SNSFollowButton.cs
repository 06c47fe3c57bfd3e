using Brisolo.SNSFollow;

namespace Brisolo.SMSFollow.UI;

/// <summary>Opens the list of networks from the edge of the screen, until all are followed.</summary>
public sealed class SNSFollowButton
{
    readonly Button _btnSelf;
    readonly SceneObject GO_Reddot;

    /// <param name="callback">Called whenever the list has closed.</param>
    public SNSFollowButton(SceneObject column, Action? callback = null)
    {
        _btnSelf = column.AddHudButton("SNSFollowButton", "IconLike", () => SNSFollowManager.ShowSNSPopup(SetReddot + callback));
        GO_Reddot = _btnSelf.Object.AddRedDot();
        Close();
    }

    public bool IsOpen => _btnSelf.Object.Active;

    public void Open()
    {
        SetReddot();
        _btnSelf.Object.Active = !SNSFollowManager.Networks.All(SNSFollowManager.GetIsFollowing);
    }

    public void Close() => _btnSelf.Object.Active = false;

    public void SetReddot() => GO_Reddot.Active = !SNSFollowManager.Networks.Any(SNSFollowManager.GetIsFollowing);
}
