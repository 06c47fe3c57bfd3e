using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A reward that has no purse flies to the icon or the button that keeps it, which hops for each piece of a boost that arrives.</summary>
public sealed class BoostFlights : IFeature
{
    const int Icons = 5;
    const float IconSize = 72;

    readonly Dictionary<ERewardType, CustomeCurrencyEffector> effectors = [];

    /// <summary>Null for a reward that nothing on the screen keeps.</summary>
    public CustomeCurrencyEffector? EffectorOf(ERewardType type)
    {
        if (effectors.TryGetValue(type, out CustomeCurrencyEffector? known))
            return known;
        if (KeeperOf(type) is not { } name || uiManager.Places.Edges.FindDeep(name)?.Get<UiRect>() is not { } keeper)
            return null;
        bool isSkin = RewardHelper.IsSkin(type);
        Picture? icon = isSkin ? RewardHelper.PictureOfSkin(type) : CurrencyUtil.GetCurrencySprite(type, 1);
        CustomeCurrencyEffector effector = uiManager.Places.Purses.AddBox($"Flying{type}").Object.Add<CustomeCurrencyEffector>(flight =>
            (flight.Icon, flight.IconSize, flight.ParticleCount, flight.AbsorbCenterPoint) = (icon, new Vector2(IconSize), Icons, keeper));
        effector.Init();
        if (!isSkin)
            effector.OnAbsorbParticle += () => uiManager.BounceImg(keeper);
        return effectors[type] = effector;
    }

    /// <summary>It only shows what has been given already.</summary>
    public void Play(ERewardType type, SceneObject from)
    {
        if (EffectorOf(type) is { AbsorbCenterPoint.Object.ActiveInHierarchy: true } effector)
            Common.Helper.CurrencyEffectorPlay(effector, Icons, spreadPoint: from);
    }

    static string? KeeperOf(ERewardType type) => type switch
    {
        ERewardType.NoAds => BoostGauge.NameOf(BoostColumn.NoAds),
        ERewardType.CleanBotTimePlus => CleanerButton.ButtonName,
        _ when RewardHelper.IsSkin(type) => SkinDoor.ButtonName,
        _ => BoostKind.GivenBy(type) is { } boost ? BoostGauge.NameOf(boost.Name) : null,
    };
}
