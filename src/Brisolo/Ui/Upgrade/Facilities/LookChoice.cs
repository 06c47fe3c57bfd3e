using Vantrel.Statics;

namespace Brisolo;

/// <summary>One question to the player: which look a station gets with its new grade, or in place of the one it has.</summary>
public sealed class LookChoice(GradeArea zone, bool isNewGrade)
{
    const string Worse = "<color=#E62600>";
    const string NoAbility = " - ";

    public Graded Station => zone.Station;

    public Facility Facility { get; } = Facility.Of(zone.Station);

    public bool IsNewGrade => isNewGrade;

    /// <summary>False once the station is gone, or its new grade has got a look in another way.</summary>
    public bool IsAsked => zone.Exists() && zone.IsUpgrade == isNewGrade;

    bool HiresSomebody => isNewGrade && (Station as Node)?.GetUpgradableObject() is StaffedStationData data && data.EmployGrade == Station.grade;

    public static string LevelText(int grade) => $"等级 {grade + 1}";

    public string AbilityText(int look)
    {
        IEnumerable<string> lines = Facility.Abilities.Select(line => line.TextOf(Station.grade, look)).OfType<string>();
        if (HiresSomebody)
            lines = lines.Prepend(LocaleKey.UPGRADE_HIRE_EXPERT.Locale());
        return string.Join('\n', lines.DefaultIfEmpty(NoAbility));
    }

    /// <summary>For a new grade all the stars that it brings; for a change, the difference.</summary>
    public string StarText(int look) => (isNewGrade ? Facility.StarsOf(look) : StarsGainedBy(look)) switch
    {
        0 when !isNewGrade => $"{AbilityLine.Better}-</color>",
        < 0 and var stars => $"{Worse}{stars}</color>",
        var stars => $"{AbilityLine.Better}+{stars}</color>",
    };

    public void Take(int look)
    {
        int stars = StarsGainedBy(look);
        if (isNewGrade)
        {
            zone.Upgrade(look);
        }
        else
        {
            if (look != Station.Look)
                Station.AddPurchasedType(Station.Look);
            zone.ChangeType(look);
        }

        // A new grade's basic stars came with its last note; even a gain of 0 lets them fly to the bar.
        if (isNewGrade || stars != 0)
            StarLevelHelper.AcquireExp(stars, Station.Object.Position);
    }

    /// <summary>The player has not chosen. A new grade is paid for all the same, and its pad waits for a look.</summary>
    public void Decline()
    {
        if (isNewGrade)
            Take(Station.Look);
        else
            Station.Preview(Station.Look);
    }

    int StarsGainedBy(int look) => Facility.StarsOf(look) - Facility.StarsOf(Station.Look);
}
