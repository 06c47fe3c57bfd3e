/*
 * Builds a window around a skin's model and swaps the model and name on request. Build makes the
 * podium, the ribbon and the foot with name and button; Fill needs them, so it comes after Build.
 * The podium is made without a parent, so OnEnable and OnDisable switch it along with the window.
 */
using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>Presents a new skin: the cook dances in it on a podium, between a ribbon and the skin's name.</summary>
public sealed class SkinUnlockPopup : Window
{
    const float Margin = 90;

    SkinPodium podium = null!;

    public Label SkinUnlockNameText { get; private set; } = null!;

    public PlayerSkin UnlockModel => podium.Model;

    /// <summary>
    /// Skin numbers count from 1 here but from 0 in the model and the skin data: skin 1 reads entry
    /// 0. A skin without data gets an empty name.
    /// </summary>
    public void Fill(int skinId)
    {
        UnlockModel.Change(skinId - 1);
        SkinUnlockNameText.Text = SkinManager.GetSkinData(skinId - 1)?.Name ?? "";
    }

    public void SkinUnlockClose() => Close();

    public override void FillWithSample() => Fill(1);

    protected override void Build()
    {
        podium = SkinPodium.Build();
        SceneObject page = Object.AddGround("Page", Color.Clear).Object;
        page.AddRibbon(LocaleKey.CONGRATULATION.Locale(), "RibbonRed").Object.Parent!.GetOrAdd<UiRect>().Pin(Anchor.Top, 0, Margin);
        SceneObject foot = page.AddColumn("Foot");
        foot.GetOrAdd<UiRect>().Band(Anchor.Bottom, Margin, 0);
        SkinUnlockNameText = foot.AddLabel("Name", "", 1.3f * TextSizes.Amount).Rimmed(Inks.Ink, 5);
        CloseButton = foot.AddButton("CloseButton", ButtonColor.Green, LocaleKey.Get.Locale()).OnClick(SkinUnlockClose);
    }

    protected override void OnEnable() => podium.Object.Active = true;

    /// <summary>
    /// OrNull lets the window go down quietly when the podium is already gone.
    /// </summary>
    protected override void OnDisable() => podium.OrNull()?.Object.Active = false;
}
