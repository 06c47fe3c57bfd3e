using System.Collections.Immutable;
using Brisolo;

namespace Campaign;

/// <summary>What the arguments ask for.</summary>
sealed record Request(GameOptions Options, ImmutableList<int> Seeds, int From = 0, int To = StageManager.EVENT_STAGE_START_ID - 1, bool WithDetails = false)
{
    /// <summary>Null when they make no sense.</summary>
    internal static Request? Read(string[] words) => Read(new Request(new GameOptions { Date = new DateTime(2026, 1, 31) }, Seeds: []), words);

    static Request? Read(Request request, string[] words) => words switch
    {
        [] => request.Seeds.IsEmpty ? request with { Seeds = [1] } : request,
        ["--details", .. var rest] => Read(request with { WithDetails = true }, rest),
        ["--switch", var setting, .. var rest] when setting.IndexOf('=') > 0 => Read(request with { Options = request.Options.WithSwitch(setting) }, rest),
        [var name, var value, .. var rest] when int.TryParse(value, out int number) => name switch
        {
            "--seed" => Read(request with { Seeds = request.Seeds.Add(number) }, rest),
            "--from" when Brisolo.Content.StageLayouts.Has(number) => Read(request with { From = number }, rest),
            "--to" => Read(request with { To = number }, rest),
            _ => null,
        },
        _ => null,
    };
}
