using Brisolo.InviteFriend;
using Brisolo.SNSFollow;

namespace Brisolo;

/// <summary>Forgets what following and inviting knew of an earlier game. Neither is offered until a platform gives it links.</summary>
sealed class SocialFeature : IFeature
{
    static void IFeature.Reset()
    {
        SNSFollowManager.Reset();
        InviteFriendsHelper.Reset();
    }
}
