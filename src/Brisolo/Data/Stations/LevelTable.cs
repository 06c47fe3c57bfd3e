using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// One thing a station is good at, by grade and then by look. A value of exactly 0, or a grade without rows,
/// takes the built-in value of that place.
/// </summary>
public sealed class LevelTable(EAbilityType ability, params float[][] fallbacks)
{
    /// <summary>By grade.</summary>
    public TypeValueFloat[] Grades { get; private set; } = [.. fallbacks.Select(values => new TypeValueFloat(values))];

    /// <summary>The value of a grade and a look; beyond the last of either, that of the last.</summary>
    public float At(int grade, int look)
    {
        float[] looks = Grades[Math.Clamp(grade, 0, Grades.Length - 1)].value;
        return looks[Math.Clamp(look, 0, looks.Length - 1)];
    }

    public void Read(StageObjectData row) =>
        Grades = [.. row.AbilityDataList.Select((looks, grade) => new TypeValueFloat(ReadLooks(looks, fallbacks[grade])))];

    /// <summary>A look without this ability takes the value of the look before it.</summary>
    float[] ReadLooks(IReadOnlyList<StageObjectAbilityData> looks, float[] fallback)
    {
        if (looks.Count == 0)
            return fallback;

        float[] values = new float[looks.Count];
        float value = 0;
        for (int look = 0; look < values.Length; look++)
        {
            value = looks[look].Abilities.FirstOrDefault(info => info.AbilityType == ability)?.Value ?? value;
            values[look] = value == 0 ? fallback.ElementAtOrDefault(look) : value;
        }

        return values;
    }
}
