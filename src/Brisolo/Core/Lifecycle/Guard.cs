using System.Runtime.CompilerServices;

namespace Brisolo;

/// <summary>For steps that the game can go on without.</summary>
static class Guard
{
    /// <summary>Runs the step. If it throws, the exception is logged under the step's name and the answer is false.</summary>
    internal static bool Try(Action step, [CallerArgumentExpression(nameof(step))] string name = "")
    {
        try
        {
            step();
            return true;
        }
        catch (Exception failure)
        {
            Log.Error($"{name} 중 예외 발생: ", failure);
            return false;
        }
    }
}
