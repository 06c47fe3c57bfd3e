/*
 * Gives BuildPad the table's object, shown while the pad is hidden.
 */
namespace Brisolo;

/// <summary>Builds the take-out table.</summary>
public sealed class TakeOutTableArea : BuildPad
{
    public TakeOutTable takeOutTable = null!;

    protected override SceneObject Built => takeOutTable.Object;
}
