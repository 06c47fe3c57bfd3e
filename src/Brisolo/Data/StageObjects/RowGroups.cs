using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>Gathers the rows of a table into their groups while it loads, each row at its place.</summary>
static class RowGroups
{
    static readonly Dictionary<(Type Table, int Group), List<IGroupRow>> Groups = [];

    static RowGroups() => DataBase.Cleared += Groups.Clear;

    internal static void Add(IGroupRow row) => Groups.GetOrNew((row.GetType(), row.Group)).AddInOrder(row, static row => row.Place);

    /// <summary>The rows of one group; none when the table has no such group.</summary>
    internal static M[] Of<M>(int group)
        where M : IGroupRow => [.. Groups.GetValueOrDefault((typeof(M), group))?.Cast<M>() ?? []];
}
