namespace Brisolo;

/// <summary>The values of one grade, one for each look.</summary>
public readonly record struct TypeValueFloat(float[] value);
