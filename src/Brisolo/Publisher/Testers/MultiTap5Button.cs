using Zt;

namespace Rv;

/// <summary>The hidden way into the debug dialog of the phone's side.</summary>
public sealed class MultiTap5Button : HiddenButton
{
    public MultiTap5Button() => RequiredTapCount = 8;

    protected override void OpenDialog() => AndroidBridge.Instance.CallActivityFun("screenDebugDialog");
}
