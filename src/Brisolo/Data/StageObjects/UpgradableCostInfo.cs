namespace Vantrel.Statics;

/// <summary>One part of what a level costs.</summary>
public sealed record UpgradableCostInfo(ECurrencyType CurrencyType, int Amount);
