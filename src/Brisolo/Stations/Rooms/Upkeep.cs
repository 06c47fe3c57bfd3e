using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player knows about taps, toilets and parking spaces.</summary>
public static class Upkeep
{
    public static IEnumerable<Errand> Errands(Habits habits) =>
        from point in Places.Nearest<ServicePoint>()
        where point.NeedsCook
        select new Errand("see to", point.Object) { IsDone = () => !point.NeedsCook };
}
