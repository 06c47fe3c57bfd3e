namespace Brisolo;

/// <summary>What a restaurant needs before it may grow.</summary>
public enum EExpandConditionType
{
    None,
    Worker,
}
