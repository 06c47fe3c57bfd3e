using System.Collections;
using Vantrel.Core;

namespace Brisolo;

/// <summary>The end of the start: nobody acts in the restaurant before everything stands.</summary>
public sealed partial class GameManager
{
    const float SettlingSeconds = 0.5f;

    /// <summary>True from the start until the restaurant is open, and again while another one is being set up.</summary>
    public bool isLoading = true;

    IEnumerator LoadingCheck()
    {
        while (!Loader.IsDone)
            yield return null;
        yield return Yielders.WaitForSeconds(SettlingSeconds);
        isLoading = false;
    }
}
