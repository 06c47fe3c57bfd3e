// Writes the game's sounds to files, one by one or as a busy minute of restaurants, and prints how loud they are.
using Tools;

const string Usage = "usage: tools/sounds FOLDER [TEXT | --restaurant N [N ...]]";
try
{
    if (args is [var folder, "--restaurant", _, ..])
    {
        int[] restaurants = [.. args.Skip(2).Select(ToolGame.ReadRestaurant)];
        Directory.CreateDirectory(folder);
        foreach (int stageId in restaurants)
            BusyMinute.Write(folder, stageId);
        return 0;
    }

    if (args.Length is 0 or > 2)
        throw new ArgumentException(Usage);
    Directory.CreateDirectory(args[0]);
    return Clips.Write(args[0], args.ElementAtOrDefault(1) ?? "");
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 2;
}
