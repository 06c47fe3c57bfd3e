namespace Brisolo.Scripting;

/// <summary>A command that cannot be carried out, with a reason for whoever wrote the script.</summary>
public sealed class ScriptError(string reason) : Exception(reason);
