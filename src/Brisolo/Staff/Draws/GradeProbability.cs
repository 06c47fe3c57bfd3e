using Vantrel.Statics;

namespace Game.Staff;

/// <summary>The chance of a grade, from 0 to 1.</summary>
public sealed record GradeProbability(EStaffGradeType Grade, float Probability);
