namespace Hearth;

/// <summary>What lies in a file's place, and in its copy's.</summary>
/// <param name="Print">When it can't be read now, what it held when this game last saw it.</param>
/// <param name="IsNewest">False when it must be written again: it is gone, damaged, or back in an older state.</param>
sealed record FoundFile(UInt128? Print, Owner Owner, bool IsNewest);
