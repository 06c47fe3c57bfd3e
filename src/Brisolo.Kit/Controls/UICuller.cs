namespace Vantrel.UI.Culling;

/// <summary>Is told when a rectangle comes into a viewport and when it leaves it. It begins as unseen.</summary>
public abstract class UICuller : Component
{
    bool _isVisible;

    protected abstract UiRect? RTF { get; }

    protected abstract UiRect? Viewport { get; }

    protected abstract void OnChangeVisible(bool isVisible);

    protected override void OnLateFrame()
    {
        if (UICullingHelper.CalculateVisibility(RTF, Viewport) == _isVisible)
            return;
        _isVisible = !_isVisible;
        OnChangeVisible(_isVisible);
    }
}
