namespace Brisolo;

/// <summary>Something that must be reached before an expansion is for sale. It keeps nothing, and looks anew each time.</summary>
public interface IExpandableCondition
{
    bool CheckCondition(int stageId);

    EExpandConditionType GetConditionType();

    /// <summary>How much of it that restaurant has.</summary>
    int GetAchievementConditionCount(int stageId);

    /// <summary>How much is needed.</summary>
    int GetConditionCount();

    /// <summary>Both numbers, for the pad.</summary>
    string GetConditionText(int stageId);

    /// <summary>The key of the text that says what is missing. It may have a gap for how much is needed.</summary>
    string GetLocaleKey();
}
