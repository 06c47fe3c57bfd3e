namespace Brisolo;

/// <summary>Something that a customer eats out of his hands, bite by bite. His hands and his mouth follow it.</summary>
struct Helping
{
    const int Bites = 3;
    const float SizeOfBite = 0.22f;         // of the whole thing
    const float HandSpeed = 12;             // share of the way that is left, per second

    // Seen from the feet of a customer, and from the height of his table.
    static readonly Vector3 OverTable = new(0, 0.08f, 0.42f);
    static readonly Vector3 AtMouth = new(0, 0.26f, 0.34f);

    readonly Item food;
    readonly Vector3 table;
    float eaten;

    internal Helping(Customer guest, Item food, float tableHeight)
    {
        (Guest, this.food, table) = (guest, food, new Vector3(0, tableHeight, 0));
        food.Object.SetParent(guest.Object);
        guest.ThisAnimator.Holds = food.Object;
    }

    internal Customer Guest { get; }

    /// <summary>Eats on, by a share of the whole thing.</summary>
    internal void Chew(float share)
    {
        eaten = Math.Min(eaten + share, 1);
        float bites = eaten * Bites;
        float raised = MathF.Sin(bites % 1 * MathF.PI);
        Vector3 place = table + Vector3.Lerp(OverTable, AtMouth, raised * raised);
        SceneObject thing = food.Object;
        thing.LocalPosition = Vector3.Lerp(thing.LocalPosition, place, Math.Min(HandSpeed * Clock.Delta, 1));
        thing.LocalScale = new Vector3(1 - (SizeOfBite * MathF.Round(bites)));
    }

    /// <summary>Finishes it at once.</summary>
    internal readonly void EatUp()
    {
        Guest.ThisAnimator.Holds = null;
        food.PutAwayFrom(Guest.Object);
    }
}
