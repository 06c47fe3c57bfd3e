namespace Brisolo;

/// <summary>What is heard besides the restaurant's music: its customers, and the tunes of the map and the skin room.</summary>
public sealed partial class SoundManager
{
    const float AmbientVolume = 0.2f;
    const float PlaceFade = 1; // seconds

    SoundSource _ambientBgm = null!;
    SoundSource _worldMapBgm = null!;

    /// <summary>Lets the customers be heard.</summary>
    public void PlayAmbientBGM(AmbientBGMId id = AmbientBGMId.Ambient)
    {
        if (!MayPlayMusic)
            return;
        _ambientBgm.Clip = AudioStorage.Get(id);
        if (!_ambientBgm.IsPlaying)
            _ambientBgm.Play();
        _ambientBgm.FadeTo(AmbientVolume, PlaceFade);
    }

    public void StopAmbientBGM() => _ambientBgm.FadeOut(PlaceFade);

    public void PlayWorldMapBGM() => PlayPlace(BGMId.WorldMap);

    public void StopWorldMapBGM() => StopPlace();

    public void PlaySkinRoomBGM() => PlayPlace(BGMId.SkinRoom);

    public void StopSkinRoomBGM() => StopPlace();

    /// <summary>Plays the tune of a place. The stage's music runs on muted, so that it goes on when the player returns.</summary>
    void PlayPlace(BGMId tune)
    {
        if (!MayPlayMusic)
            return;
        _bgm.FadeTo(0, PlaceFade);
        _ambientBgm.FadeTo(0, PlaceFade);
        _worldMapBgm.Clip = AudioStorage.Get(tune);
        if (!_worldMapBgm.IsPlaying)
            _worldMapBgm.Play();
        _worldMapBgm.FadeTo(MusicVolume, PlaceFade);
    }

    void StopPlace()
    {
        _worldMapBgm.FadeOut(PlaceFade);
        if (_bgm.IsPlaying)
            _bgm.FadeTo(MusicVolume, PlaceFade);
        if (_ambientBgm.IsPlaying)
            _ambientBgm.FadeTo(AmbientVolume, PlaceFade);
    }

    void LeavePlaces()
    {
        if (_worldMapBgm.IsPlaying)
            _worldMapBgm.FadeOut(TuneFade);
    }
}
