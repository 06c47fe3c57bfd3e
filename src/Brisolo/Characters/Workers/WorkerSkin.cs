using Brisolo.Content;

namespace Brisolo;

/// <summary>The uniforms of one worker, by level. The restaurant's stars bring the better ones.</summary>
public sealed class WorkerSkin(params PersonLook[] looks)
{
    int level;

    public PersonLook Look => looks[level];

    /// <summary>False when he has no such uniform, or wears it already.</summary>
    public bool Change(int newLevel)
    {
        if (newLevel == level || newLevel < 0 || newLevel >= looks.Length)
            return false;
        level = newLevel;
        return true;
    }
}
