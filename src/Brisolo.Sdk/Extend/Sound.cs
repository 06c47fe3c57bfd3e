namespace Zt.Extend;

/// <summary>Silences the game for an advert, and leaves it afterwards as it was before.</summary>
public static class Sound
{
    const string Tag = "Sound";

    static bool audioListennerPause;

    public static void SoundMute()
    {
        SdkLog.Write(Tag, "Sound 保存打开广告前，音效状态");
        audioListennerPause = SoundSource.AreAllPaused;
        SoundSource.AreAllPaused = true;
    }

    public static void SoundOpen()
    {
        SdkLog.Write(Tag, "Sound 恢复打开广告前，音效状态");
        SoundSource.AreAllPaused = audioListennerPause;
    }

    public static void SoundStatus()
    {
        SdkLog.Write(Tag, "Sound 保存当前，音效状态");
        audioListennerPause = SoundSource.AreAllPaused;
    }
}
