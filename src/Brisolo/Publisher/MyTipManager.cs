using Vantrel.Util.STM;

namespace Rv;

/// <summary>The publisher's short notices. They share the game's toast, so that two never lie on top of each other.</summary>
public static class MyTipManager
{
    public static void ShowTip(string text)
    {
        Log.Trace("tip=>" + text);
        SimpleToastMessage.Show(text);
    }
}
