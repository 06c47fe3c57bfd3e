using Vantrel.Statics;

namespace Brisolo;

/// <summary>A restaurant that stands on the map but has no layout.</summary>
public sealed class StageLockedPopup : StageSheet
{
    protected override void BuildBelow(SceneObject body)
    {
        SceneObject row = body.AddRow("Locked");
        row.AddPicture("Lock", "IconLock", 52);
        row.AddLabel("Text", LocaleKey.COMMING_SOON.Locale(), TextSizes.Heading).Soft();
    }
}
