using Vantrel.Statics;

namespace Brisolo;

/// <summary>In which order the screens list the skins: the special ones first, those of the restaurants last.</summary>
public static class SkinOrder
{
    // False sorts before true, so each rule names those who stand back.
    public static IEnumerable<Skin> InShop(Func<int, bool> isOwned) => Skin.Data.OrderBy(skin =>
        (!skin.vip, isOwned(skin.id), !skin.eating_challenge, !skin.battle_path, !skin.IsFromEvent, skin.cost_stage >= 0, skin.id));

    public static IEnumerable<Skin> InRoom(int stagesOpened) => Skin.Data.OrderBy(skin =>
        (!skin.vip, !skin.eating_challenge, !(skin.battle_path && skin.cost_stage < stagesOpened),
            !skin.IsFromEvent, skin.cost_stage >= 0, !skin.battle_path, skin.id));
}
