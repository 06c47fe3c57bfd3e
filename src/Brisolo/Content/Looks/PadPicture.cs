namespace Brisolo.Content;

/// <summary>
/// Shows on a pad what it builds: a photo of the very model that will appear, so a new kind of station needs nothing
/// here. Land, and rooms whose furniture says little, have an icon.
/// </summary>
public sealed class PadPicture : Component
{
    const int PhotoSize = 120;              // canvas pixels
    const int IconSize = 72;
    const float Lift = 20;                  // clear of the price
    const float FrontToCamera = 180;        // degrees

    // Between these distances of the cook, in metres, the picture fades: it would be a clutter around him.
    const float Gone = 0.9f;
    const float Whole = 1.6f;

    PaidArea pad = null!;
    Image image = null!;

    public static void AddTo(PaidArea pad)
    {
        SceneObject sign = pad.thisTransform.AddWorldCanvas("Offer", default);
        Image image = sign.AddPicture("Picture", "IconWrench", IconSize);
        image.Rect.Pin(Anchor.Center, 0, Lift);
        sign.Add<PadPicture>(picture => (picture.pad, picture.image) = (pad, image));
    }

    public static Picture? Of(PaidArea pad) =>
        IconOf(pad) is { } icon ? Pictures.Get(icon)
        : ModelOf(pad) is { } model ? Picture.OfModel(() => JoinedMesh.Of(model), PhotoSize, FrontToCamera)
        : null;

    // Not earlier: a pad is dressed before it is told what it builds.
    protected override void OnStart()
    {
        image.Picture = Of(pad) ?? image.Picture;
        if (image.Picture?.Model != null)
            image.TakePictureSize();
    }

    protected override void OnFrame()
    {
        if (FollowCamera.Player is { } cook)
            image.Color = Color.White.WithAlpha(Math.Clamp((Vector3.Distance(cook.Position, Object.Position) - Gone) / (Whole - Gone), 0, 1));
    }

    static string? IconOf(PaidArea pad) => pad switch
    {
        DoorCreateArea => "IconDoor",
        DistrictArea => "IconLand",
        ExpandStageArea => "IconHall",
        HRUpgradeAreaOpenArea => "IconStaff",
        PlayerUpgradeAreaOpenArea => "IconCook",
        ParkingArea => "IconCar",
        RestRoomArea => "IconToilet",
        _ => null,
    };

    static SceneObject? ModelOf(PaidArea pad) => pad switch
    {
        CreateArea slot => slot._node.FirstModel,
        BuildPad room => room._appearAnimator?.Object,
        _ => null,
    };
}
