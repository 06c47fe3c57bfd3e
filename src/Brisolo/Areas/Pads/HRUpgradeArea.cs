namespace Brisolo;

/// <summary>The staff office.</summary>
public sealed class HRUpgradeArea : Component;
