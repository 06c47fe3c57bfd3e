namespace Vantrel.Statics;

/// <summary>The pace of adverts that are announced by a popup, and what sitting through one pays.</summary>
public sealed class DISWPData : Data
{
    public int count;
    public int day;
    public int group;
    public int interval;
    public int number_of_popup_shown;
    public int order;
    public int reward_amount;
}
