namespace Brisolo.InviteFriend.UI;

/// <summary>Opens the invitation from the edge of the screen, until a friend was told.</summary>
public sealed class InviteFriendsButton
{
    readonly Button _btnSelf;

    /// <param name="callback">Called whenever the invitation has closed.</param>
    public InviteFriendsButton(SceneObject column, Action? callback = null)
    {
        _btnSelf = column.AddHudButton("InviteFriendsButton", "IconHeart", () => InviteFriendsHelper.ShowPopup(Open + callback));
        Close();
    }

    public bool IsOpen => _btnSelf.Object.Active;

    public void Open() => _btnSelf.Object.Active = !InviteFriendsHelper.IsAlreadyShared;

    public void Close() => _btnSelf.Object.Active = false;
}
