namespace Vantrel.Statics;

/// <summary>A row that belongs to a group, and has a place in it.</summary>
interface IGroupRow
{
    int Group { get; }

    int Place { get; }
}
