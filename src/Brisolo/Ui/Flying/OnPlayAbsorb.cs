namespace Vantrel.UI;

/// <summary>Told when icons set off for their box: in how many seconds the first and the last of them arrive.</summary>
public delegate void OnPlayAbsorb(float minAbsorbTime, float maxAbsorbTime);
