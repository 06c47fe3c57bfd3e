namespace Hearth;

/// <summary>
/// Takes a stopped routine from its await out through its <c>finally</c> blocks. It must not be caught, and nothing
/// can wait on that way: keep awaits out of a <c>try</c> that catches everything, and out of a <c>finally</c>.
/// </summary>
sealed class CutOff : Exception
{
    static readonly CutOff Signal = new();
    static bool isArmed;

    /// <summary>The await that is resumed next throws.</summary>
    internal static void Arm() => isArmed = true;

    internal static void ThrowIfArmed()
    {
        if (!isArmed)
            return;
        isArmed = false;
        throw Signal;
    }
}
