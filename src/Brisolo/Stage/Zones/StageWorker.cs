namespace Brisolo;

/// <summary>The people who can be hired for one zone.</summary>
public sealed record StageWorker(params List<Worker> workers);
