using Brisolo.Game.Helper;
using Brisolo.Game.Util;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A reward that has no purse flies to the icon or the button that keeps it, which hops for each piece of a boost that arrives.</summary>
public sealed class BoostFlights : IFeature
{
    const int Icons = 5;
    const float IconSize = 72;

    static readonly Dictionary<ERewardType, string> Keepers = new()
    {
        [ERewardType.PlayerSpeedBuff] = BoostGauge.NameOf(BoostKind.PlayerMoveSpeed.Name),
        [ERewardType.PlayerCapacityBuff] = BoostGauge.NameOf(BoostKind.PlayerCapacity.Name),
        [ERewardType.WorkerSpeedBuff] = BoostGauge.NameOf(BoostKind.WorkerMoveSpeed.Name),
        [ERewardType.WorkerCapacityBuff] = BoostGauge.NameOf(BoostKind.WorkerCapacity.Name),
        [ERewardType.FastEatBuff] = BoostGauge.NameOf(BoostKind.FoodEatSpeed.Name),
        [ERewardType.NoAds] = BoostGauge.NameOf(BoostColumn.NoAds),
        [ERewardType.CleanBotTimePlus] = CleanerButton.ButtonName,
    };

    readonly Dictionary<ERewardType, CustomeCurrencyEffector> effectors = [];

    /// <summary>Null for a reward that nothing on the screen keeps.</summary>
    public CustomeCurrencyEffector? EffectorOf(ERewardType type)
    {
        if (effectors.TryGetValue(type, out CustomeCurrencyEffector? known))
            return known;
        bool isSkin = RewardHelper.IsSkin(type);
        if ((isSkin ? SkinDoor.ButtonName : Keepers.GetValueOrDefault(type)) is not { } name || uiManager.Places.Edges.FindDeep(name)?.Get<UiRect>() is not { } keeper)
            return null;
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
}
