using Game.StaffRoom;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Passes, packs of managers, and the outfits that come with products.</summary>
public sealed partial class ProductEffects
{
    const int FirstPassSkin = 19;           // that of the first restaurant; the others follow
    const int RestaurantsWithPassSkin = 10;

    /// <summary>The two tracks of each restaurant's pass.</summary>
    public StageValues<bool> HasBattlePath1 { get; } = new(() => false);

    public StageValues<bool> HasBattlePath2 { get; } = new(() => false);

    /// <summary>The id of the outfit that comes with the top track of a restaurant's pass.</summary>
    public static int PassSkinOf(int stageId) => FirstPassSkin + stageId;

    public static void UnlockSkin(int skinId)
    {
        if (RowOf(skinId) != null)
            skinManager.Unlock(skinId, isNeedSave: true);
    }

    /// <summary>Gives an outfit and puts it on.</summary>
    public static void ApplySkin(int skinId)
    {
        UnlockSkin(skinId);
        if (RowOf(skinId) is { } outfit)
            skinManager.ChangeSkin(outfit.Index);
    }

    public static void CancelApplySkin(int skinId) => skinManager.Lock(skinId);

    public void SetEnableIapProduct_BattlePath1(bool enable, int stageId) => HasBattlePath1[stageId] = enable;

    public void SetEnableIapProduct_BattlePath2(bool enable, int stageId)
    {
        HasBattlePath2[stageId] = enable;
        if (stageId is < 0 or >= RestaurantsWithPassSkin)
            return;
        if (enable)
            UnlockSkin(PassSkinOf(stageId));
        else
            CancelApplySkin(PassSkinOf(stageId));
    }

    public void SetEnableIapProduct_UsManagerPack(bool enable) => ManagerPacks.SetOwned(enable, 0, 1, 2);

    public void SetEnableIapProduct_FrManagerPack(bool enable) => ManagerPacks.SetOwned(enable, 3, 4, 5);

    public void SetEnableIapProduct_UkManagerPack(bool enable) => ManagerPacks.SetOwned(enable, 6, 7, 8, 9);

    static Skin? RowOf(int skinId) => Skin.Data.Find(outfit => outfit.id == skinId);
}
