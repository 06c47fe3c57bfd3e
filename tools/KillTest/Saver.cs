using Brisolo;
using Hearth;

namespace KillTest;

/// <summary>A game that does nothing but save. Each save holds its own number in every value, so that a mix would show.</summary>
static class Saver
{
    const int Values = 500;

    public static int SaveForever(string folder)
    {
        Open(folder);
        for (int number = Load().Max() + 1; ; number++)
        {
            Singletons.gameManager.SetMoney(number);
            var record = new InstanceSaveData { stageStarExp = number };
            record.zoneMoneyAreaMoneyCount[0].AddRange(Enumerable.Repeat(number, Values));
            record.Save();
            Preferences.SetInt("Ticket", number);
            Preferences.Save();
            Storage.Flush();
            Console.WriteLine(number);
        }
    }

    /// <summary>The numbers that the next start finds in a restaurant's record, the purse and the preferences; -1 for a record of two saves at once.</summary>
    public static int[] Load(string folder)
    {
        Open(folder);
        return Load();
    }

    static void Open(string folder)
    {
        Launcher.Start(new GameOptions { DataFolder = folder });
        while (!Singletons.gameManager.Exists())
            GameLoop.RunFrame();
    }

    static int[] Load()
    {
        var record = new InstanceSaveData();
        record.Load();
        List<int> piles = record.zoneMoneyAreaMoneyCount[0];
        bool isWhole = piles.Count == Values && piles.TrueForAll(pile => pile == record.stageStarExp);
        return [isWhole ? record.stageStarExp : -1, (int)Singletons.gameManager.Money, Preferences.GetInt("Ticket", -1)];
    }
}
