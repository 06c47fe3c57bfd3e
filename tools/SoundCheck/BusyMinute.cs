using Brisolo;
using Brisolo.Scripting;
using static Tools.ToolGame;

/// <summary>A minute in a finished restaurant with all its staff, while the cook serves, carries and collects.</summary>
static class BusyMinute
{
    const int MinutesToFill = 5;
    const int FramesInMinute = 60 * Clock.FramesPerSecond;

    /// <summary>Writes the whole minute, and its music, its effects and its murmur apart.</summary>
    internal static void Write(string folder, int stageId)
    {
        Start(Usual, stageId);
        BuildAll();
        TheGame.StaffCheat();
        var cook = new PlainPlayer(Habits.Plain.Without(MapHabits.MoveOn) with { Offers = [] });
        Play(cook, MinutesToFill * FramesInMinute, []);

        Track[] tracks = [new("all", static _ => true), new("music", IsMusic), new("effects", IsEffect), new("murmur", IsMurmur)];
        Play(cook, FramesInMinute, tracks);
        foreach (Track track in tracks)
            track.Write(folder, $"restaurant{stageId}");
    }

    static void Play(PlainPlayer cook, int frames, Track[] tracks)
    {
        for (int frame = 0; frame < frames; frame++)
        {
            cook.Play();
            GameLoop.RunFrame();
            foreach (Track track in tracks)
                track.Record();
        }
    }

    static bool IsMusic(SoundVoice voice) => voice.Loop && !IsMurmur(voice);

    static bool IsEffect(SoundVoice voice) => !voice.Loop;

    static bool IsMurmur(SoundVoice voice) =>
        voice.Clip == AudioStorage.Get(AmbientBGMId.Ambient) || voice.Clip == Assets.Get<SoundClip>("Sound/MachineHum");
}
