using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player does about troubles.</summary>
static class TroubleChores
{
    internal static IEnumerable<Errand> Calm(Habits habits)
    {
        if (troubleManager.Running is { } trouble)
            yield return new Errand("calm", trouble.Object) { IsDone = () => !trouble.IsRunning };
    }
}
