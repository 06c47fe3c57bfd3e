namespace Brisolo;

/// <summary>The cook's own office.</summary>
public sealed class PlayerUpgradeArea : Component;
