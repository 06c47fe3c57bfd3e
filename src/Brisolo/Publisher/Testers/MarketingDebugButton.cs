using Zt;

namespace Rv;

/// <summary>The hidden way into the publisher's marketing dialog.</summary>
public sealed class MarketingDebugButton : HiddenButton
{
    public MarketingDebugButton() => RequiredTapCount = 10;

    protected override void OpenDialog() => CoreManager.Instance?.ShowYXDebugDialog();
}
