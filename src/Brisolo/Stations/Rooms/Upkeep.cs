using Brisolo.Scripting;

namespace Brisolo;

/// <summary>What the plain player knows about taps, toilets and parking spaces. The way there is long, so he makes one round of it.</summary>
public static class Upkeep
{
    const float Near = 8;                   // metres

    public static IEnumerable<Errand> SeeToWhatIsNear(Habits habits) =>
        SeeTo(static point => Vector3.Distance(point.Object.Position, PlayerSpot.Player.Object.Position) < Near);

    public static IEnumerable<Errand> SeeToWhatEarnsNothing(Habits habits) => SeeTo(static point => point.amenity.IsUsedUp);

    static IEnumerable<Errand> SeeTo(Func<ServicePoint, bool> isWorthIt) =>
        from point in Places.Nearest<ServicePoint>()
        where point.NeedsCook && isWorthIt(point)
        select new Errand("see to", point.Object) { IsDone = () => !point.NeedsCook };
}
