using Brisolo.Content;

namespace Brisolo;

/// <summary>How one staff member looks, in the restaurant and on a card.</summary>
public sealed record StaffSkinSrc(PersonLook Look)
{
    const int ThumbnailSize = 300;

    public Picture Thumbnail => field ??= Picture.OfModel(() => Portraits.FacingViewer(Look), ThumbnailSize);
}
