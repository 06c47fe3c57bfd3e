namespace Rv;

/// <summary>Marks a place for the message advert.</summary>
public abstract class AdLoadMsg : Component
{
    public void OpenLoadMsgRect() => AD.OpenLoadMsgRect(Object.GetOrAdd<UiRect>());
}

/// <summary>The high one.</summary>
public sealed class AdLoadMsgH : AdLoadMsg;

/// <summary>The low one.</summary>
public sealed class AdLoadMsgL : AdLoadMsg;
