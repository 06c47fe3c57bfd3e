namespace Brisolo.Save;

/// <summary>How one kind of value is written as a text, and what a text is read as: something sensible, whatever it says.</summary>
public sealed record TextForm<T>(Func<T, string> Write, Func<string, T> Read);
