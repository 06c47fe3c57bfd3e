namespace Brisolo;

/// <summary>A station that looks different with every kind of food that the machines around it make.</summary>
public interface IChangeableAppearance
{
    void ChangeAppearance(EFoodTypeFlag machineType, bool isMachineCreated);
}
