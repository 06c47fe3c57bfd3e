using Brisolo.Content;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>What the map tells about a restaurant: its picture, its name and a line about it. Each kind adds what can be done there.</summary>
public abstract class StageSheet : Window
{
    const float Width = 580;
    const float PlateSize = 190;

    Image picture = null!;
    Label description = null!;
    Action? closed;

    internal static string NameOf(int stageId) => $"Cafe_Name{stageId}".Locale();

    /// <summary>Opens the kind that fits the stage.</summary>
    internal static StageSheet? Open(int stageId, Action closed)
    {
        if (StageOpenings.IsOpen(stageId))
            return uiManager.Windows.Open<StagePopup>(Fill);
        // The test above comes first, so stage 0 and the current stage get StagePopup even without
        // a layout.
        if (!StageLayouts.Has(stageId))
            return uiManager.Windows.Open<StageLockedPopup>(Fill);
        return StageOpenings.IsEarned(stageId) ? uiManager.Windows.Open<StageOpenPopup>(Fill) : uiManager.Windows.Open<StageOpenADPopup>(Fill);

        void Fill(StageSheet sheet) => (sheet.StageId, sheet.closed) = (stageId, closed);
    }

    public override void FillWithSample() => StageId = 1;

    protected sealed override void Build()
    {
        SceneObject body = AddFrame("", "RibbonBlue", width: Width);
        Frame!.Fit!.WideFoot = StageRoute.WideTop;
        SceneObject card = body.AddRowCard("About");
        picture = card.AddPlate("Ground", PlateSize).AddPicture("Picture", Miniatures.PictureOf(0), PlateSize - (1.5f * Layouts.Gap));
        description = card.AddParagraph("Description", "", align: Anchor.Left);
        BuildBelow(body);
    }

    protected abstract void BuildBelow(SceneObject body);

    protected override void OnOpen()
    {
        Frame!.Title.Text = NameOf(StageId);
        picture.Picture = Pictures.Get(Miniatures.PictureOf(StageId));
        // Description keys run one ahead of the id, name keys do not: stage 0 reads
        // World_Map_Desc1 but Cafe_Name0.
        description.Text = $"World_Map_Desc{StageId + 1}".Locale();
    }

    protected override void OnClose() => closed?.Invoke();
}
