namespace Brisolo;

/// <summary>Shares a screen between its panel and a room with a camera of its own: side by side in a wide window, else the room above.</summary>
sealed class RoomFit : LayoutBox
{
    const float Margin = 16;
    const float RibbonRoom = 56;
    const float WideScale = 1.3f;
    const float BelowMoney = 40;
    const float WidestStrip = 1400;         // five cards, and a bit of the next

    Action<Rect> fitRoom = null!;

    /// <summary>Of the height of a narrow screen.</summary>
    internal float RoomShare { get; set; } = 0.42f;

    /// <summary>With a height, the panel is a strip below the room on every screen.</summary>
    internal float StripHeight { get; set; }

    /// <summary>Makes room beside the panel of a screen of its own, where other screens have their backdrop.</summary>
    internal static RoomFit Replace(SceneObject panel, Action<Rect> fitRoom)
    {
        SceneObject ground = panel.Parent!.Find("Ground")!;
        ground.Get<Image>()!.Color = Color.Clear;
        foreach (SceneObject decoration in ground.Children)
            decoration.Active = false;
        panel.Get<PageFit>()!.Enabled = false;
        (panel.Get<RowLayout>()!.Padding, panel.Get<RowLayout>()!.Spacing) = (new Padding(16, 16, 56, 20), 6);
        return panel.Add<RoomFit>(fit => fit.fitRoom = fitRoom);
    }

    /// <summary>Moves a camera so that <paramref name="extent"/>, in metres around its rig, fills that part of the screen.</summary>
    internal static void Aim(Camera camera, Vector2 extent, Rect area)
    {
        float metresPerPixel = MathF.Max(extent.X / area.Size.X, extent.Y / area.Size.Y);
        Vector2 aside = (area.Center - (Screen.Size / 2)) * metresPerPixel;
        camera.Size = metresPerPixel * Screen.ReferenceSize.Y / 2;
        camera.Object.LocalPosition = new Vector3(-aside.X, aside.Y, -MyCamera.Distance);
    }

    public override void Arrange()
    {
        bool isStrip = StripHeight > 0, isBeside = PanelFit.IsWide && !isStrip;
        float width = (isStrip ? MathF.Min(Screen.Size.X, WidestStrip) : Screen.ReferenceSize.X) - (2 * Margin);
        float scale = isBeside ? WideScale : 1;
        float top = isBeside ? RibbonRoom * scale : isStrip ? Screen.Size.Y - StripHeight - Margin : (RoomShare * Screen.Size.Y) + Margin;
        Rect.Pin(isBeside ? Anchor.BottomLeft : Anchor.Bottom, isBeside ? 3 * Margin : 0, Margin).Sized(width, (Screen.Size.Y - top - Margin) / scale);
        Object.LocalScale = new Vector3(scale);
        fitRoom(isBeside
            ? Hearth.Rect.Between(new Vector2((width * scale) + (5 * Margin), 2 * BelowMoney), Screen.Size - new Vector2(2 * Margin))
            : Hearth.Rect.Between(new Vector2(0, BelowMoney), new Vector2(Screen.Size.X, top + BelowMoney)));
    }
}
