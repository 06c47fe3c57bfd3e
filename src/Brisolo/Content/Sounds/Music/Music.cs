namespace Brisolo.Content;

/// <summary>The tunes of the game: loops of about a minute, quiet enough for an afternoon.</summary>
static class Music
{
    const float Loudness = -16;     // LUFS

    public static void Define()
    {
        Define("USA", Diner.Score);
        Define("USA_Expand", Lounge.Score);
        Define("Christmas0", SleighRide.Score);
        Define("Christmas4", SleighRide.Score);
        Define("Hawaii", Hula.Score);
        Define("WorldMap", Journey.Score);
        Define("SkinRoom", DressingRoom.Score);
        Assets.Define("Sound/Music/Ambient", Ambience.Guests);
        Assets.Define("Sound/MachineHum", Ambience.Machine);
    }

    /// <summary>It is played through when it is first heard.</summary>
    public static SoundClip Record(Score score) => new(score.Seconds, () =>
    {
        Tape tape = score.Play();
        tape.AddRoom(0.22f);
        return tape.Finish(Loudness);
    })
    {
        Shift = score.ShiftFor(ShortSounds.Notes, ShortSounds.LowestShift, ShortSounds.HighestShift),
    };

    static void Define(string name, Func<Score> write) => Assets.Define($"Sound/Music/{name}", () => Record(write()));
}
