namespace Brisolo.Tests.Play;

/// <summary>
/// Goes through the restaurant several times a second while somebody plays, and writes down who or what is out of place.
/// What he knows about guests, cars, workers, items and balloons is in the other files of this class.
/// </summary>
sealed partial class Inspector : Component
{
    const double SecondsBetweenLooks = 0.1;
    const int MostFaults = 20;          // the first ones tell enough

    readonly Dictionary<(Component Who, string What), (int Look, double Began, bool IsWritten)> complaints = [];
    readonly Dictionary<Component, Vector3> places = [];
    int look;
    double lastLook;
    double seconds;                     // since the look before

    /// <summary>What was wrong, with the time, the culprit and his place.</summary>
    public List<string> Faults { get; } = [];

    static GameManager Game => Singletons.gameManager;

    static IEnumerable<Counter> Counters => Game.ZoneCounters.SelectMany(static zone => zone).Where(static counter => counter.Object.ActiveInHierarchy);

    static IEnumerable<Table> Tables => Game.ZoneTables.SelectMany(static zone => zone).Where(static table => table.Object.ActiveInHierarchy);

    /// <summary>Begins to look after the restaurant that is open.</summary>
    public static Inspector Hire() => new SceneObject("Inspector").Add<Inspector>();

    protected override void OnEnable()
    {
        Log.Filter = LogLevel.Warning;      // players are spared these
        Log.Written += Listen;
    }

    protected override void OnDisable() => Log.Written -= Listen;

    protected override void OnLateFrame()
    {
        seconds = Clock.Now - lastLook;
        if (seconds < SecondsBetweenLooks)
            return;
        (look, lastLook) = (look + 1, Clock.Now);

        // One walk through the scene for all: the walks are most of what he costs.
        (List<Customer> guests, List<Car> cars, List<Item> items, List<ServicePoint> points) = ([], [], [], []);
        foreach (Component part in Scenes.FindAll<Component>())
        {
            switch (part)
            {
                case Customer guest: guests.Add(guest); break;
                case Car car: cars.Add(car); break;
                case Item item: items.Add(item); break;
                case ServicePoint point: points.Add(point); break;
            }
        }

        LookAtGuests(guests);
        LookAtRooms(points);
        LookAtCars(cars, guests);
        LookAtSurprises(guests);
        LookAtWorkers();
        LookAtClaims();
        LookAtItems(items, guests);
        LookAtBalloons();
        LookAtSelfService();
    }

    /// <summary>Writes a fault down, once, when it has lasted for that many seconds.</summary>
    void Blame(Component who, string what, float after = 0)
    {
        if (!complaints.TryGetValue((who, what), out var known) || known.Look < look - 1)
            known = (look, Clock.Now, IsWritten: false);
        bool isDue = Clock.Now - known.Began >= after;
        if (isDue && !known.IsWritten)
            Write($"{who.Object.Name} at {who.Object.Position:0.0} {what}");
        complaints[(who, what)] = (look, known.Began, isDue);
    }

    /// <summary>Metres a second since the last look.</summary>
    float SpeedOf(Component thing)
    {
        Vector3 place = thing.Object.Position;
        Vector3 before = places.GetValueOrDefault(thing, place);
        places[thing] = place;
        return Vector3.Distance(place, before) / (float)seconds;
    }

    void Listen(LogLevel level, string text)
    {
        if (level is LogLevel.Warning or LogLevel.Error)
            Write(text);
    }

    void Write(string fault)
    {
        if (Faults.Count < MostFaults)
            Faults.Add($"{Clock.Now:0.0} s: {fault}");
    }
}
