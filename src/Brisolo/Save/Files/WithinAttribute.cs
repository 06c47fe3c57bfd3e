namespace Brisolo.Save;

/// <summary>
/// The range of a stored number, or of all numbers in a list or among a dictionary's values. On a class: of all fields
/// without their own.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class WithinAttribute(double least, double most) : Attribute
{
    public double Least => least;

    public double Most => most;
}
