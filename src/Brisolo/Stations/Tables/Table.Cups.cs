namespace Brisolo;

/// <summary>
/// What customers leave behind: a mess, pushed chairs, and a cup for each thing that they had. Nobody sits down here
/// before the last cup is taken off.
/// </summary>
public sealed partial class Table : IGiver
{
    const float CupFromMiddle = 0.4f;       // metres
    const int MostCupsHigh = 8;             // after a feast, the rest stands within the uppermost
    const float MostPushedChair = 80;       // degrees
    const float SecondsToPushChair = 0.3f;
    const float PopSeconds = 0.25f;
    const float SmallAtFirst = 0.3f;

    readonly List<Item> cups = new(32);

    /// <summary>What may be left here.</summary>
    public GarbageType[] garbageType = [];

    /// <summary>The mess; none on a clean table.</summary>
    public Garbage? garbage { get; private set; }

    public int cupCount => cups.Count;

    List<Item> IGiver.Items => cups;

    /// <summary>Puts back the mess of the last customers.</summary>
    public void SetGarbage(GarbageType kind)
    {
        if (garbage.Exists())
            return;
        tray?.Active = true;
        ItemParent.LocalPosition = PARENT_POSITION_ONE_MENU;
        garbage = objectPoolManager.PopFromPool(kind, ItemParent.Position).Get<Garbage>()!;
        garbage.Object.PopUp(PopSeconds, SmallAtFirst);
        foreach (Chair chair in chairs)
            chair.Turn(Dice.Range(-MostPushedChair, MostPushedChair), SecondsToPushChair);
        GuideManager.Finish(GuideIndex.Wait_Eat);
    }

    /// <summary>Puts back their cups. With none the table is clean.</summary>
    public void SetGarbageCount(int count)
    {
        while (cups.Count < count)
            AddCup();
        if (count == 0)
            Clean();
        else if (!garbage.Exists())
            SetGarbage(Dice.Pick(garbageType));
    }

    /// <summary>With the last cup the mess is gone, too.</summary>
    void IGiver.Release(Item cup)
    {
        cups.Remove(cup);
        cup.LetGo();
        if (cups.Count > 0)
            return;
        Common.Helper.ParticlePlay(ParticleType.ShineEffect, ItemParent.Position);
        Clean();
    }

    void AddCup()
    {
        Item cup = objectPoolManager.PopFromPool(ItemType.EmptyCup).Get<Item>()!;
        (int below, int seat) = Math.DivRem(cups.Count, chairs.Length);
        Vector3 toSeat = Vector3.Normalize(chairs[seat].chairTargetTransform.LocalPosition with { Y = 0 });
        cup.Object.SetParent(Object, keepWorldPose: false);
        float height = Math.Min(below, MostCupsHigh - 1) * Piling.CupInCup;
        cup.Object.LocalPosition = PARENT_POSITION_ONE_MENU + (toSeat * CupFromMiddle) + new Vector3(0, height, 0);
        cup.Object.PopUp(PopSeconds, SmallAtFirst);
        cups.Add(cup);
    }

    void ClearCups()
    {
        foreach (Item cup in cups)
            cup.PutAwayFrom(Object);

        cups.Clear();
        Clean();
    }

    void Clean()
    {
        tray?.Active = false;
        if (!garbage.Exists())
            return;
        objectPoolManager.PushToPool(garbage.garbageType, garbage.Object);
        garbage = null;
        foreach (Chair chair in chairs)
            chair.Turn(0, SecondsToPushChair);
    }
}
