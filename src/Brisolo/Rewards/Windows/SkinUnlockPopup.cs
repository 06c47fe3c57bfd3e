/*
 * Shows one skin at a time: Build makes the podium and the page once, Fill puts a skin into both,
 * and switching the window on or off does the same to the podium. Fill reaches the model through
 * the podium, so Build must have run before it.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Presents a new skin: the cook dances in it on a podium, between a ribbon and the skin's name and abilities.</summary>
public sealed class SkinUnlockPopup : Window
{
    const float Margin = 56;
    const float RibbonScale = 1.3f;
    const float AbilityWidth = 224;

    SkinPodium podium = null!;
    UiRect abilityRow = null!;
    AbilityLines abilities = null!;

    public Label SkinUnlockNameText { get; private set; } = null!;

    public PlayerSkin UnlockModel => podium.Model;

    /// <summary>
    /// Takes the skin's number counted from 1, while the skin data counts from 0: 3 shows the skin
    /// at index 2. Without data for that index the name stays blank and no ability is listed.
    /// </summary>
    public void Fill(int skinId)
    {
        UnlockModel.Change(skinId - 1);
        Skin? skin = SkinManager.GetSkinData(skinId - 1);
        SkinUnlockNameText.Text = skin?.Name ?? "";
        KeyValuePair<ESkinAbilityType, float>[] gains = skin == null ? [] : [.. SkinManager.AbilitiesOf(skin)];
        abilities.Show(gains);
        // The width follows the number of abilities, two of them taking 448; with none the row is
        // switched off.
        abilityRow.Sized(gains.Length * AbilityWidth, AbilityLines.Height).Object.Active = gains.Length > 0;
    }

    public void SkinUnlockClose() => Close();

    /// <summary>
    /// Fill subtracts 1 again, so the sample is the free skin itself.
    /// </summary>
    public override void FillWithSample() => Fill(SkinRoomView.FREE_SKIN_ID + 1);

    protected override void Build()
    {
        podium = SkinPodium.Build();
        SceneObject page = Object.AddGround("Page", Color.Clear).Object;
        page.AddRibbon(LocaleKey.CONGRATULATION.Locale(), "RibbonRed").Object.Parent!.GetOrAdd<UiRect>()
            .Pin(Anchor.Top, 0, 1.5f * Margin).Object.LocalScale = new Vector3(RibbonScale);
        SceneObject foot = page.AddColumn("Foot");
        foot.GetOrAdd<UiRect>().Band(Anchor.Bottom, Margin, 0);
        SkinUnlockNameText = foot.AddLabel("Name", "", 1.3f * TextSizes.Amount).Rimmed(Inks.Ink, 5);
        abilityRow = foot.AddBox("Abilities");
        abilityRow.Object.Add<RowLayout>().Spacing = Layouts.Gap / 2;
        abilities = new AbilityLines(abilityRow.Object);
        CloseButton = foot.AddButton("CloseButton", ButtonColor.Green, LocaleKey.Get.Locale(), width: 360, height: 104).OnClick(SkinUnlockClose);
    }

    /// <summary>
    /// The podium is built as a scene object of its own, not under the window, so it must be
    /// switched along with it.
    /// </summary>
    protected override void OnEnable() => podium.Object.Active = true;

    protected override void OnDisable() => podium.OrNull()?.Object.Active = false;
}
