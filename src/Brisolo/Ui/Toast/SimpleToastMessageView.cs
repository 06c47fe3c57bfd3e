using Rv;

namespace Vantrel.Util.STM;

/// <summary>The toast's own canvas. It outlives scenes, so that a toast plays to its end.</summary>
public sealed class SimpleToastMessageView : Component
{
    public SimpleToastMessageItemView ItemView { get; private set; } = null!;

    public static SimpleToastMessageView Build(SimpleToastMessageSettings settings)
    {
        SceneObject screen = Kit.AddScreen("Toast", settings.SortingOrder);
        screen.KeepAcrossScenes();
        UiRect align = screen.AddBox("Align").Pin(Anchor.Bottom, settings.PositionOffset.X, settings.PositionOffset.Y).Sized(0, 0);
        return screen.Add<SimpleToastMessageView>(view => view.ItemView = SimpleToastMessageItemView.Build(align.Object, settings));
    }

    // The game stands still during a video, and a toast with it: it would lie over the video to its end.
    protected override void OnFrame() => Object.Get<Canvas>()!.Enabled = !AD.isVideoShowing;
}
