namespace Vantrel.Statics;

public sealed record UpgradableCostInfo(ECurrencyType CurrencyType, int Amount);
