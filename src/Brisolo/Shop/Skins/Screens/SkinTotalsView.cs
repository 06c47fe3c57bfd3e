/*
 * Shows, for each ability except None, the sum that SkinManager keeps over the owned skins, and
 * under it how many skins are owned, such as "5/20". Build lays out the empty grid and label, and
 * OnOpen fills both from the manager.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What all owned skins add together.</summary>
public sealed class SkinTotalsView : Window
{
    const float TagWidth = 280;

    static readonly ESkinAbilityType[] Abilities = [.. Enum.GetValues<ESkinAbilityType>().Except([ESkinAbilityType.None])];

    AbilityLines totals = null!;
    Label owned = null!;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.SKIN_ABILITY.Locale());
        body.AddParagraph("Text", LocaleKey.SKIN_TOTALS.Locale()).Soft();
        totals = new AbilityLines(body.AddGrid("Totals", TagWidth, AbilityLines.Height), Abilities.Length);
        owned = body.AddLabel("Owned", "", TextSizes.Heading);
    }

    protected override void OnOpen()
    {
        SkinManager skins = skinManager;
        // These sums come from the last AbilityCheck, which leaves them all at 0 unless
        // CountsAllOwned holds.
        totals.Show(Abilities.Select(ability => KeyValuePair.Create(ability, skins.UnlockAbility(ability))));
        owned.Text = $"<sprite=Picture/IconSkin> {Skin.Data.Count(skin => skins.HasSkin(skin.id))}/{Skin.Data.Count}";
    }
}
