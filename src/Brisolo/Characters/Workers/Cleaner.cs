namespace Brisolo;

/// <summary>The cleaning robot.</summary>
public sealed class Cleaner : Component;
