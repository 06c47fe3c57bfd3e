using System.Collections;

namespace Hearth;

/// <summary>Collections are always copied, so that a copy and its template don't share a list.</summary>
sealed partial class TreeCopy
{
    object CopyCollection(IEnumerable from, CopiedType type)
    {
        if (from is Array array)
        {
            var copy = (Array)array.Clone();
            for (int i = 0; !type.IsPlain && i < copy.Length && copy.Rank == 1; i++)
                copy.SetValue(Translate(copy.GetValue(i)), i);
            return copy;
        }

        if (from is IList)
        {
            var copy = (IList)Activator.CreateInstance(from.GetType())!;
            foreach (object? item in from)
                copy.Add(Translate(item));
            return copy;
        }

        return CopySet(from);
    }

    /// <summary>Sets, dictionaries, queues and stacks can only be made anew from a row of items.</summary>
    object CopySet(IEnumerable from)
    {
        Type type = from.GetType();
        object?[] translated = [.. from.Cast<object?>().Select(Translate)];
        if (type.GetGenericTypeDefinition() == typeof(Stack<>))
            translated.AsSpan().Reverse();
        Type itemType = type.GetInterface(typeof(IEnumerable<>).Name)!.GetGenericArguments()[0];
        var items = Array.CreateInstance(itemType, translated.Length);
        Array.Copy(translated, items, translated.Length);
        return type.GetProperty("Comparer")?.GetValue(from) is { } comparer
            ? Activator.CreateInstance(type, items, comparer)!
            : Activator.CreateInstance(type, items)!;
    }
}
