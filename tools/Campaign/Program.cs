/*
 * Has a simulated player go through restaurants and judges the pace of each. The arguments become
 * a request, or end the run with status 2. For each seed one player takes the chosen restaurants
 * in rising order, carrying his game from one to the next, and each stay is printed with its
 * misses. A single miss in any of them makes the exit status 1.
 */
using Brisolo;
using Brisolo.Content;
using Campaign;

Request request;
try
{
    request = Request.Read(args);
}
catch (ArgumentException mistake)
{
    Console.Error.WriteLine($"""
        {mistake.Message}
        usage: tools/campaign [--from N] [--to N] [--nights MINUTES] [--inspect] [--details] {GameOptions.Usage}
        Restaurants count from 0. --from begins a new game in that one, and each --seed is a game of its own. With --nights he
        quits after so many minutes of play, and comes back nine hours later; only what he plays is counted. --inspect lets the
        tests' inspector look for people who are stuck. --details adds the income beside the curve, what each pile brought,
        where his time went, and every purchase. The exit status is 1 when a restaurant misses its pace or has a fault.
        """);
    return 2;
}

bool isWellPaced = true;
Console.WriteLine(Report.Heading);
foreach (int seed in request.Seeds)
{
    using var player = new Regular(request.Options with { Seed = seed }, request.From, request.MinutesADay);
    foreach (int stageId in StageLayouts.Ids.Where(id => id >= request.From && id <= request.To).Order())
    {
        Stay stay = Stay.Play(player, stageId, request.IsInspected);
        string[] misses = [.. Pace.Of(stageId).Misses(stay)];
        Console.WriteLine(Report.Line(seed, stay, misses));
        foreach (string fault in stay.Faults)
            Console.WriteLine($"      {fault}");
        if (request.WithDetails)
            Console.WriteLine(Report.Details(stay));
        isWellPaced &= misses.Length == 0;
        // Later restaurants go on from this same game, so an unfinished one ends the seed; the
        // next seed still gets its turn.
        if (!stay.IsFinished)
            break;
    }
}

return isWellPaced ? 0 : 1;
