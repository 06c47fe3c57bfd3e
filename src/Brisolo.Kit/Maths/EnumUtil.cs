namespace Vantrel.Util;

/// <summary>Members of an enumeration, drawn with the game's dice. Where none can be drawn, that is logged and the default is given.</summary>
public static class EnumUtil
{
    public static T GetRandomValue<T>()
        where T : struct, Enum => GetRandomValueWithIgnoreValues<T>();

    public static T GetRandomValueWithIgnoreValue<T>(T ignoreValue)
        where T : struct, Enum => GetRandomValueWithIgnoreValues(ignoreValue);

    public static T GetRandomValueWithIgnoreValues<T>(params T[]? ignoreValues)
        where T : struct, Enum
    {
        T[] choices = Array.FindAll(Enum.GetValues<T>(), value => ignoreValues?.Contains(value) != true);
        if (choices.Length > 0)
            return Dice.Pick(choices);
        Log.Error($"[EnumUtil.GetRandomValue] 해당 enum 은 값이 하나도 없습니다. enum: {typeof(T).Name}");
        return default;
    }
}
