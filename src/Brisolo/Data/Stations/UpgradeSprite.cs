namespace Brisolo;

/// <summary>The two pictures on an upgrade pad.</summary>
public readonly record struct UpgradeSprite(Picture? upgrade0, Picture? upgrade1);
