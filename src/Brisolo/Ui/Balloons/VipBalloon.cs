namespace Brisolo;

/// <summary>Introduces the first customer, and the first driver, who pays more. Whoever has met one knows them.</summary>
public sealed class VipBalloon : Singleton<VipBalloon>
{
    const float SecondsShown = 5;

    public void Init(VipType type, SceneObject who)
    {
        string mark = type == VipType.Car ? "ShowVIPBalloon_Car" : "ShowVIPBalloon_Customer";
        if (Preferences.GetBool(mark))
            return;
        Preferences.SetBool(mark, true);
        StartRoutine(Follow(who));
    }

    async Steps Follow(SceneObject who)
    {
        // One of his own: customer and driver may come at the same time.
        var balloon = new Crown(Object);
        for (double end = Clock.Now + SecondsShown; Clock.Now < end && who.ActiveInHierarchy;)
        {
            balloon.ShowOver(who.Position);
            await Wait.NextFrame;
        }

        balloon.Hide();
    }

    sealed class Crown : HeadBalloon
    {
        const float Height = 76;
        const float Width = 190;

        internal Crown(SceneObject parent)
            : base(parent, "VipBalloon", Width, Height)
        {
            Body.Object.AddPicture("Icon", "IconCrown", 0.85f * Height).Rect.Pin(Anchor.Left, 8);
            Body.Object.AddText("Gain", "<sprite=Picture/IconPriceUp>×2", TextSizes.Heading).Rect.Stretch(left: Height - 8);
        }
    }
}
