using Vantrel.Statics;

namespace Brisolo;

/// <summary>What tells one trouble from the other in the records and on the screen.</summary>
/// <param name="SecondsToEnd">How long the customer takes to come to his senses.</param>
public sealed record TroubleKind(ObjectGaugeType Gauge, string Transaction, ERollingQuestType Quest, float SecondsToEnd);
