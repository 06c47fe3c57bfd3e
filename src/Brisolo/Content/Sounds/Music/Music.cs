namespace Brisolo.Content;

/// <summary>The tunes of the game: loops of about a minute, quiet enough for an afternoon.</summary>
static class Music
{
    const float Loudness = 0.2f;

    public static void Define()
    {
        Define("USA", Diner.Score);
        Define("USA_Expand", Lounge.Score);
        Define("WorldMap", Journey.Score);
        Define("SkinRoom", DressingRoom.Score);
        Assets.Define("Sound/Music/Ambient", Ambience.Guests);
        Assets.Define("Sound/MachineHum", Ambience.Machine);
    }

    static void Define(string name, Func<Score> write) => Assets.Define($"Sound/Music/{name}", () =>
    {
        Score score = write();
        return new SoundClip(score.Seconds, () =>
        {
            Tape tape = score.Play();
            tape.AddRoom(0.22f);
            return tape.Finish(Loudness);
        });
    });
}
