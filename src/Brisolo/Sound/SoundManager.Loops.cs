namespace Brisolo;

/// <summary>Short sounds that repeat until they are stopped, each at most once at a time.</summary>
public sealed partial class SoundManager
{
    readonly Dictionary<SoundId, Routine> fxLoopList = [];

    public void PlayFXLoop(SoundId id, float pitch = 1)
    {
        if (UserOptions.EnableSound && !fxLoopList.ContainsKey(id) && AudioStorage.Get(id) is { } clip)
            fxLoopList[id] = StartRoutine(Repeat(id, pitch, clip.Seconds));
    }

    public void StopFXLoop(SoundId id)
    {
        if (fxLoopList.Remove(id, out Routine loop))
            loop.Stop();
    }

    async Steps Repeat(SoundId id, float pitch, float seconds)
    {
        while (true)
        {
            Play(_fx, id, pitch);
            await Yielders.WaitForSeconds(seconds);
        }
    }
}
