namespace Brisolo;

/// <summary>Rows of lists on the screen.</summary>
public enum UIPrefab
{
    QuestFormView,
    QuestFormViewForSkin,
    PhoneOrderFormView,
    Total,
}
