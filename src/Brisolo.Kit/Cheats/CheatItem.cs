namespace Vantrel.Util.Cheat;

/// <summary>One line of the developers' panel. Whatever its kind, it is run with a status as text, and answers with a text.</summary>
public sealed record CheatItem(int Id, string Name, string Description, E_CheatType CheatType, Func<string, string> OnExecute);
