/*
 * Shows the odds that DrawModel holds for one pack. SelectedDrawPack must be set before the window
 * opens, as DrawStoreView does. Build makes one row per grade with empty texts, and OnOpen fills
 * them for the pack chosen.
 */
using System.Globalization;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Tells the chance of each grade in a pack.</summary>
public sealed class DrawProbabilityPopup : Window
{
    const float Percent = 100;

    readonly List<Label> TMP_DrawProbability = [];
    Image IMG_DrawPackIcon = null!;
    Label TMP_DrawPackName = null!, TMP_DrawPackDesc = null!;

    public EDrawPackType SelectedDrawPack { get; set; }

    public override bool CanOpen => SelectedDrawPack != EDrawPackType.None;

    public override void FillWithSample() => SelectedDrawPack = EDrawPackType.Junior;

    protected override void Build()
    {
        SceneObject body = AddFrame(LocaleKey.DRAW_PROBABILITY_INFO.Locale(), "RibbonBlue", width: 560);
        SceneObject head = body.AddRow("Pack");
        IMG_DrawPackIcon = head.AddPicture("Icon", "StaffPackNew");
        SceneObject words = head.AddColumn("Words", Anchor.Left, gap: 4);
        TMP_DrawPackName = words.AddLabel("Name", "", TextSizes.Heading);
        TMP_DrawPackDesc = words.AddParagraph("Text", "", TextSizes.Small, Anchor.Left).Soft();
        // OnOpen matches rows and odds by position alone, so this order must stay that of
        // DrawModel.GetProbability, from Normal up to Legend.
        for (EStaffGradeType grade = EStaffGradeType.Normal; grade < EStaffGradeType.Total; grade++)
        {
            SceneObject line = body.AddRowCard($"{grade}");
            line.AddPicture("Grade", $"StaffGrade{grade}");
            line.AddLabel("Name", $"STAFF_GRADE_{grade}".Locale());
            line.AddSpace();
            TMP_DrawProbability.Add(line.AddLabel("Chance", "", TextSizes.Heading));
        }
    }

    protected override void OnOpen()
    {
        (TMP_DrawPackName.Text, TMP_DrawPackDesc.Text) = ($"DRAW_OFFER_{SelectedDrawPack}".Locale(), $"DRAW_PROBABILITY_DESC_{SelectedDrawPack}".Locale());
        // The folder picture steps in for a pack without one of its own; with neither, the icon is
        // hidden.
        IMG_DrawPackIcon.Picture = StaffSkinStorage.GetStaffDrawPackSprite(SelectedDrawPack) ?? StaffSkinStorage.GetStaffDrawFolderSprite(SelectedDrawPack);
        IMG_DrawPackIcon.Object.Active = IMG_DrawPackIcon.Picture != null;
        // G7 keeps at most seven digits and drops trailing zeros, so 0.125 reads 12.5%. The
        // invariant culture keeps the point in every language.
        foreach ((Label text, GradeProbability odds) in TMP_DrawProbability.Zip(DrawModel.GetProbability(SelectedDrawPack)))
            text.Text = (odds.Probability * Percent).ToString("G7", CultureInfo.InvariantCulture) + "%";
    }
}
