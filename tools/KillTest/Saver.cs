using Brisolo;
using Brisolo.Game.Util;
using Hearth;

namespace KillTest;

/// <summary>A game that does nothing but save. Each save holds its own number in every value, so that a mix would show.</summary>
static class Saver
{
    const int Values = 500;
    const string Purse = "StageMoneySave";

    public static int SaveForever(string folder)
    {
        Open(folder);
        for (int number = Load().Max() + 1; ; number++)
        {
            var record = new InstanceSaveData { stageStarExp = number };
            record.zoneMoneyAreaMoneyCount[0].AddRange(Enumerable.Repeat(number, Values));
            record.Save();
            FileIOUtil.Save(Purse, $"{{\"Money_0\":\"{number}\"}}");
            Preferences.SetInt("Ticket", number);
            Preferences.Save();
            Storage.Flush();
            Console.WriteLine(number);
        }
    }

    /// <summary>The numbers that the next start finds; -1 for a file that holds nothing or two saves at once.</summary>
    public static int[] Load(string folder)
    {
        Open(folder);
        return Load();
    }

    static void Open(string folder)
    {
        GameLoop.Reset();
        Storage.Folder = folder;
        new SceneObject("GameManager").Add<GameManager>();
    }

    static int[] Load()
    {
        var record = new InstanceSaveData();
        record.Load();
        List<int> piles = record.zoneMoneyAreaMoneyCount[0];
        bool isWhole = piles.Count == Values && piles.TrueForAll(pile => pile == record.stageStarExp);
        int purse = int.Parse((string?)FileIOUtil.LoadObject(Purse)?["Money_0"] ?? "-1");
        return [isWhole ? record.stageStarExp : -1, purse, Preferences.GetInt("Ticket", -1)];
    }
}
