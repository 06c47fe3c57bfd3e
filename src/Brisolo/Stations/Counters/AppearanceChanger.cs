namespace Brisolo;

/// <summary>
/// The looks of a station that sells several foods, and where each of them stands. On events a station grows with every
/// food that the machines around it learn to make.
/// </summary>
public sealed class AppearanceChanger : Component
{
    /// <summary>Where food stands. Stations that sell less than three foods need no more places than foods.</summary>
    public SceneObject[] _foodParents = [];

    /// <summary>The models of each step, one for each grade. A station without any never grows.</summary>
    public SceneObject[][] GO_ModelStep = [];

    /// <summary>The floor from which food is put down: it grows with the station.</summary>
    public BoxVolume? _storageCollider;

    /// <summary>The money pile, which makes room.</summary>
    public SceneObject? _moneyTransform;

    /// <summary>Metres that each step adds at the station's −x end.</summary>
    public float StepLength { get; set; }

    /// <summary>From 0. It never goes back.</summary>
    public int Step { get; private set; }

    /// <summary>The second zone's foods stand where the first zone's do at its own stations.</summary>
    public SceneObject GetFoodTransform(EFoodType slot) => _foodParents[(int)slot % _foodParents.Length];

    /// <summary>Grows as far as these foods need.</summary>
    public void Change(EFoodTypeFlag foods)
    {
        int step = StepOf(foods);
        if (step <= Step || step >= GO_ModelStep.Length)
            return;
        Array.ForEach(GO_ModelStep[Step], static model => model.Active = false);
        Array.ForEach(GO_ModelStep[step], static model => model.Active = true);
        Lengthen(new Vector3((step - Step) * StepLength, 0, 0));
        Step = step;
    }

    static int StepOf(EFoodTypeFlag foods) => (foods & (EFoodTypeFlag.Type3 | EFoodTypeFlag.Type6)) != 0 ? 2 : foods.HasFlag(EFoodTypeFlag.Type2) ? 1 : 0;

    void Lengthen(Vector3 by)
    {
        if (Object.Get<NavObstacle>() is { } body)
            (body.Center, body.Size) = (body.Center - (by / 2), body.Size + by);
        if (_storageCollider is { } floor)
            (floor.Center, floor.Size) = (floor.Center - (by / 2), floor.Size + by);
        _moneyTransform?.LocalPosition -= by;
    }
}
