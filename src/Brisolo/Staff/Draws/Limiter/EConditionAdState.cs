namespace Game.Staff;

/// <summary>Whether a rationed button can be used now, after a pause, or only in the next cycle.</summary>
public enum EConditionAdState
{
    Ready,
    CoolTime,
    NoRemain,
}
