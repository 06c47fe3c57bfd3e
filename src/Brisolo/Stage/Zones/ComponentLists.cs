using Vantrel.Util;

namespace Brisolo;

static class ComponentLists
{
    /// <summary>Refills a list without what is missing or destroyed, and with nothing in it twice.</summary>
    internal static void RefillExisting<T>(this List<T> list, IEnumerable<T?> things)
        where T : Component => list.Refill(things.OfType<T>().Where(thing => thing.Exists()).Distinct());
}
