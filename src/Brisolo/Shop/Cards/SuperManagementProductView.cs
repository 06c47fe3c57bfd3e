/*
 * Lets the player leaf through product cards that lie side by side on one strip. Build places the
 * cards on the strip inside a clipped window, and the arrows call MoveTo, which slides the strip
 * instead of the cards. VisibleIndex follows only when the slide is done, and UpdateButtons then
 * sets arrows and dots from it.
 */
using Brisolo.Content;
using Vantrel.Liftdeck.IAP_v2;
using Vantrel.UIv2;

namespace Brisolo.Shop.UI;

/// <summary>The large packs, one card at a time, with an arrow to either side and a dot for each.</summary>
public sealed class SuperManagementProductView : UIBase
{
    /// <summary>
    /// The step is wider than a page: a neighbour's centre is 560 away and its edge 350, beyond the
    /// window's own edge at 210, so it is out of sight at rest.
    /// </summary>
    const float PageStep = 560;
    const float PageWidth = 420;
    const float PageHeight = 330;
    const float MoveSeconds = 0.33f;

    UiRect ProductViews = null!;
    Button BTN_MoveLeft = null!;
    Button BTN_MoveRight = null!;
    Image[] dots = [];
    Tween move;

    /// <summary>It changes when a move has ended.</summary>
    public int VisibleIndex { get; private set; }

    public static SuperManagementProductView Build(SceneObject parent, EProductName[] products) =>
        parent.AddColumn("Packs", gap: Layouts.Gap / 2).Add<SuperManagementProductView>(view => view.Build(products));

    public void UpdateButtons()
    {
        // MoveTo does not check its index. Hiding the arrow at either end is what keeps it between
        // 0 and the last page; with a single product both arrows are hidden.
        BTN_MoveLeft.Object.Active = VisibleIndex > 0;
        BTN_MoveRight.Object.Active = VisibleIndex < dots.Length - 1;
        for (int i = 0; i < dots.Length; i++)
            dots[i].Color = i == VisibleIndex ? Inks.Purple : Inks.Grey;
    }

    protected override void OnEnable() => UpdateButtons();

    void MoveTo(int index)
    {
        // The running slide is stopped first, so that two do not pull at the strip. A press during
        // a slide still counts from the page that is being left. Page 2 puts the strip at -1120,
        // which brings the card pinned at 1120 to the centre.
        move.Kill();
        move = ProductViews.TweenAnchoredPositionX(index * -PageStep, MoveSeconds).Ease(Ease.InOutCubic).Id(Kit.TweenId).OnDone(() =>
        {
            VisibleIndex = index;
            UpdateButtons();
        });
    }

    void Build(EProductName[] products)
    {
        SceneObject stage = Object.AddBox("Stage").Sized(0, PageHeight).Object.Wide();
        ProductViews = stage.AddBox("Window").Sized(PageWidth, PageHeight).Object.Add<ClipArea>().Object.AddBox("Pages");
        for (int i = 0; i < products.Length; i++)
            IapProductItemView.Build(ProductViews.Object, products[i]).Object.GetOrAdd<UiRect>()
                .Pin(Anchor.Center, i * PageStep).Sized(PageWidth, PageHeight);

        // The arrows belong to the stage, not to the strip, so they neither move with the pages
        // nor get clipped by the window.
        BTN_MoveLeft = stage.AddIconButton("EarlierPackButton", ButtonColor.Purple, "IconLeft", 64).OnClick(() => MoveTo(VisibleIndex - 1));
        BTN_MoveRight = stage.AddIconButton("NextPackButton", ButtonColor.Purple, "IconRight", 64).OnClick(() => MoveTo(VisibleIndex + 1));
        BTN_MoveLeft.Object.Get<UiRect>()!.Pin(Anchor.Left);
        BTN_MoveRight.Object.Get<UiRect>()!.Pin(Anchor.Right);

        SceneObject row = Object.AddRow("Dots", gap: Layouts.Gap / 2);
        dots = [.. products.Select(_ => row.AddPicture("Dot", "Round", 16))];
    }
}
