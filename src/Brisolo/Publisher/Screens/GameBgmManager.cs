namespace Rv;

/// <summary>The publisher's own background tune. The game has music of its own, so this one is always off.</summary>
public sealed class GameBgmManager : SingletonComponent<GameBgmManager>
{
    const string Tune = "bgm";

    SoundSource? myaudio;

    public void PlayOrStopMusic()
    {
        Log.Info("soundOff =>True");
        myaudio ??= new Sound_Bgm(Tune, GameCtrl.LoadResource<SoundClip>(Tune)).AddTo(Object);
        myaudio.Stop();
    }
}
