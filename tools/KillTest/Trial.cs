namespace KillTest;

/// <summary>Kills games, judges what they leave, and keeps count.</summary>
sealed class Trial(string name)
{
    const int GamesAtOnce = 2;

    int faults, cutSaves;

    public int Kills { get; private set; }

    public bool HasPassed => faults == 0;

    /// <summary>Kills the play once in each of these steps. Gives a copy of what the one who got farthest has left.</summary>
    public string Hold(Play play, int[] steps)
    {
        var rehearsal = new Rehearsal(play);
        Victim[] victims = [.. steps.AsParallel().WithDegreeOfParallelism(GamesAtOnce).Select(step => Victim.Kill(play, step))];
        string farthest = (play with { Saves = victims.MaxBy(static victim => victim.Step)!.Folder }).CopySaves();
        foreach (Victim victim in victims)
        {
            Kills++;
            cutSaves += File.Exists(Path.Join(victim.Folder, "Journal")) ? 1 : 0;

            // A start writes too, and whoever looks into a fault needs the folder as the kill left it.
            if (rehearsal.FindFault((play with { Saves = victim.Folder }).CopySaves()) is not { } fault)
                continue;
            faults++;
            Console.WriteLine($"{name}, kill {Kills}: {fault} See {victim.Folder}");
        }

        return farthest;
    }

    public override string ToString() => $"{name}: {Kills - faults} of {Kills} kills cost nothing; {cutSaves} came in the middle of a save.";
}
