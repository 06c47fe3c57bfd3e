/*
 * Asks the platform interface about the player and hands each answer to a callback that waits in a
 * field. A request stores its callback before it makes the call, so that even an immediate answer
 * finds it. The matching CallBack method parses the text, empties the field through Slot.Take and
 * invokes what it held.
 */
using System.Text.Json.Nodes;

namespace Zt;

/// <summary>Who the player is: his real name, and the level of his account.</summary>
public sealed partial class CoreManager
{
    Action<int, string, int>? authCertifyCallBack;
    Action<bool, string>? _accountLevelCallBack;
    Action<bool, JsonObject?>? _accountInfoCallBack;

    public void AuthCertify(string name, string cardId, Action<int, string, int>? func)
    {
        authCertifyCallBack = func;
        mInterface.AuthCertify(name, cardId);
    }

    public void AuthCertifyCallBack(string info)
    {
        Write("CoreManager AuthCertifyCallBack info = " + info);
        // At least three parts split by '#' are needed, with whole numbers in the first and third:
        // "-1##-1" gives -1 and -1. Any other text leaves the callback waiting.
        if (info.Split('#') is [string head, _, string tail, ..] && int.TryParse(head, out int first) && int.TryParse(tail, out int last))
            Slot.Take(ref authCertifyCallBack)?.Invoke(first, info, last);
    }

    public void GetAccountLevel(Action<bool, string>? callFun)
    {
        _accountLevelCallBack = callFun;
        mInterface.GetAccountLevel();
    }

    public void GetAccountInfo(Action<bool, JsonObject?>? callFun)
    {
        _accountInfoCallBack = callFun;
        mInterface.GetAccountInfo();
    }

    /// <summary>One message answers both questions: JSON is the information, any other text the level, none a failure.</summary>
    public void AccountLevelCallBack(string lev)
    {
        Action<bool, string>? tellLevel = Slot.Take(ref _accountLevelCallBack);
        Action<bool, JsonObject?>? tellInfo = Slot.Take(ref _accountInfoCallBack);
        if (string.IsNullOrEmpty(lev))
        {
            tellLevel?.Invoke(false, "-1");
            tellInfo?.Invoke(false, null);
        }
        else if (lev.Contains('{') && lev.Contains('}'))
        {
            // Braces do not prove JSON: "{x}" fails to parse, and is told as false with null.
            JsonObject? info = JsonRecord.ReadObject(lev);
            tellInfo?.Invoke(info != null, info);
        }
        else
        {
            tellLevel?.Invoke(true, lev);
        }
    }
}
