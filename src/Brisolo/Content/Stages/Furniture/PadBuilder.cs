namespace Brisolo.Content;

/// <summary>
/// Dresses a place to pay: a plate on the floor that fills up, what it builds, and what is still missing. A foot on the rim
/// is enough to build. Upgrades lie near where the cook works, so there his middle must be over the plate or its price.
/// </summary>
static class PadBuilder
{
    const string Row = "Row";

    const float PlayerWidth = 0.6f;         // metres
    const float BuildWidth = 2;             // metres
    const float UpgradeWidth = 1.1f;        // metres
    const float PlateWidth = 2.1f;          // metres, of the model
    const float FaceWidth = 1.8f;           // of what the gauge fills
    const float FaceHeight = 0.045f;
    const float GlowWidth = 1.86f;          // it lies below the plate, and looks out when it pulses
    const float GlowHeight = 0.014f;
    const float GaugeLength = 1 / PaidArea.FullSlide;

    const float IconSize = 34;
    const float LetterSize = 30;
    const float BelowFeet = 44;             // canvas pixels: whoever stands on the plate can still read the price
    const float TagReach = 0.4f;            // metres to both sides of the plate's lower corner
    const float UpgradeIconSize = 44;
    const float UpgradeSignSize = 0.8f;     // of a pad's sign: what gets better must stay in view

    static readonly Vector3 PriceHeight = new(0, 0.05f, 0);
    static readonly Padding TagMargin = new(9, 13, 2, 2);

    public static void Dress(PaidArea pad)
    {
        DressPlate(pad, PadLooks.Build, BuildWidth, floorWidth: BuildWidth);
        PadPicture.AddTo(pad);
    }

    static void DressPlate(PaidArea pad, string model, float width, float floorWidth)
    {
        SceneObject thing = pad.Object;
        pad.Width = width;
        pad.createCollider = thing.Add<BoxVolume>(floor => (floor.Center, floor.Size) = (new Vector3(0, 0.5f, 0), new Vector3(floorWidth, 1, floorWidth)));

        // All gauges rise the same way on the screen. The body is stretched when somebody steps on it: what gives it its
        // size lies below.
        pad.thisTransform = new SceneObject("Body", thing) { Rotation = Quaternion.Identity };
        var plate = new SceneObject("Plate", pad.thisTransform) { LocalScale = new Vector3(width / PlateWidth) };
        plate.Add<ModelView>(view => view.Mesh = Models.Get(model));
        pad.thisOutlineTransform = LayFlat(plate, "Glow", GlowWidth, GlowHeight);
        pad.thisOutlineTransform.Add<ModelView>(view => (view.Mesh, view.CastsShadow) = (Models.Get("PadGlow"), false));
        pad.isOutlineTween = true;

        SceneObject face = LayFlat(plate, "Face", FaceWidth, FaceHeight);
        pad.slide = AddGauge(face, "Gauge");
        pad.adSlide = AddGauge(face, "VideoGauge");
        pad.adSlide.Active = false;

        pad.costObject = AddSign(pad.thisTransform, "Price", "IconMoney");
        pad.priceText = AddNumber(pad.costObject);
        pad.adObject = AddSign(pad.thisTransform, "Video", "IconAd");
        pad.adObject.Active = false;
    }

    /// <summary>The same with two pictures of what the next grade brings.</summary>
    public static void DressUpgrade(GradeArea pad)
    {
        DressPlate(pad, PadLooks.Upgrade, UpgradeWidth, floorWidth: UpgradeWidth - PlayerWidth);
        pad.costObject.LocalScale *= UpgradeSignSize;
        pad._upgradeIconRenderer = pad.costObject.AddPicture("Grade", "IconSeat", UpgradeIconSize);
        pad._upgradeIconRenderer.Rect.Pin(Anchor.Center, -UpgradeIconSize / 2);
        pad._upgradeIconRenderer2 = pad.costObject.AddPicture("Gain", "IconPriceUp", UpgradeIconSize);
        pad._upgradeIconRenderer2.Rect.Pin(Anchor.Center, UpgradeIconSize / 2);
        pad.costObject.AddPicture("Upgrade", "IconUpgrade", UpgradeIconSize).Rect.Pin(Anchor.Center, 0, 0.8f * UpgradeIconSize);
        QuietSign.AddTo(pad, pad.costObject.Find(Row)!);

        // An upgrade is had for jewels too, and only for a while: its sign says both.
        pad.adObject!.Destroy();
        pad.adObject = new SceneObject("Offer", pad.thisTransform, active: false);
        pad.adTimerGauge = ADFloorGauge.Build(pad.adObject);
        ADIconInGameView.Build(pad.adObject);
    }

    /// <summary>Lays all pads the same way on the screen.</summary>
    public static void FaceScreen(PaidArea pad, float turn)
    {
        pad.thisTransform.Angles = new Vector3(0, turn, 0);
        ReachTag(pad.createCollider, turn, pad is GradeArea ? UpgradeSignSize : 1);
    }

    /// <summary>
    /// Who walks up the screen to a plate stops on its tag, and covers the plate with his body. He stands on it, so the floor
    /// reaches as far as that.
    /// </summary>
    /// <param name="signSize">Of a pad's sign.</param>
    public static void ReachTag(BoxVolume floor, float turn, float signSize)
    {
        Vector3 down = Vector3.Transform(new Vector3(-1, 0, -1) * TagReach * signSize, Turns.FromAngles(0, turn, 0));
        Vector3 own = floor.Object.ToLocal(floor.Object.Position + down);
        floor.Center += own / 2;
        floor.Size += Vector3.Abs(own);
    }

    /// <summary>A tag at the plate's lower corner: a picture, with room for a number beside it.</summary>
    public static SceneObject AddSign(SceneObject body, string name, string icon)
    {
        SceneObject sign = body.AddWorldCanvas(name, PriceHeight);
        SceneObject row = sign.AddPanel(Row, "PriceTag").Rect.Pin(Anchor.Center, 0, -BelowFeet).Object;
        row.Add<RowLayout>(tag => (tag.Spacing, tag.Padding) = (4, TagMargin));
        row.Add<ContentFitter>();
        Image picture = row.AddPicture("Icon", icon, IconSize);
        if (icon == "IconMoney")
            picture.Object.Add<MoneyChangerForUI>();
        return sign;
    }

    public static Label AddNumber(SceneObject sign)
    {
        Label number = sign.Find(Row)!.AddText("Text", "", LetterSize);
        number.Color = Color.White;
        number.Object.Add<ContentFitter>();
        return number;
    }

    /// <summary>Something that lies on the plate: its own x and y run along the floor.</summary>
    static SceneObject LayFlat(SceneObject plate, string name, float width, float height) => new(name, plate)
    {
        LocalPosition = new Vector3(0, height, 0),
        LocalRotation = Turns.FromAngles(90, 0, 0),
        LocalScale = new Vector3(width),
    };

    /// <summary>A sheet that grows from the plate's lower edge: its height of 1.6 fills the face.</summary>
    static SceneObject AddGauge(SceneObject face, string name)
    {
        var slide = new SceneObject(name, face)
        {
            LocalPosition = new Vector3(0, -0.5f, 0),
            LocalScale = new Vector3(PaidArea.FullSlide, 0, 1),
        };
        new SceneObject("Fill", slide) { LocalScale = new Vector3(GaugeLength) }
            .Add<ModelView>(view => (view.Mesh, view.CastsShadow) = (Models.Get("PadGauge"), false));
        return slide;
    }
}
