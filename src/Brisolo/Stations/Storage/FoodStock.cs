namespace Brisolo;

/// <summary>All the food on a station: a stack for each place on the menu that the station sells.</summary>
public sealed class FoodStock : Dictionary<EFoodType, FoodStack>
{
    const int MaxItemValue = 50;            // items on one stack

    static readonly Quaternion AboutTurn = Turns.FromAngles(0, 180, 0);

    /// <summary>Somebody is putting food here.</summary>
    public bool IsBeingFilled
    {
        get
        {
            foreach (FoodStack stack in Values)
            {
                if (stack.Claim.IsBusy)
                    return true;
            }

            return false;
        }
    }

    public bool HasFood
    {
        get
        {
            foreach (FoodStack stack in Values)
            {
                if (stack.Count > 0)
                    return true;
            }

            return false;
        }
    }

    /// <summary>Makes room for what a zone sells, each food at the place that is asked for.</summary>
    public void Init(IReadOnlyDictionary<EFoodType, ItemType> foodTypes, Func<EFoodType, SceneObject> placeOf)
    {
        Empty();
        Clear();
        foreach ((EFoodType food, ItemType item) in foodTypes)
        {
            // The third kind comes in bags, whose printed front looks at the customers.
            Quaternion turn = food == EFoodType.Type3 ? AboutTurn : Quaternion.Identity;
            Add(food, new FoodStack(item, MaxItemValue) { Place = placeOf(food), Turn = turn });
        }
    }

    /// <summary>The stack on which an item belongs, or null.</summary>
    public FoodStack? Of(ItemType item)
    {
        foreach (FoodStack stack in Values)
        {
            if (stack.ItemType == item)
                return stack;
        }

        return null;
    }

    /// <summary>Where the uppermost item goes that fits anywhere, or null.</summary>
    public FoodStack? NextFor(IGiver giver)
    {
        for (int i = giver.Items.Count - 1; i >= 0; i--)
        {
            if (Of(giver.Items[i].itemType) is { HasRoom: true } stack)
                return stack;
        }

        return null;
    }

    /// <summary>Something of a load fits here, even if it has not reached those hands yet.</summary>
    public bool HasRoomForAnyOf(Hands load)
    {
        foreach (FoodStack stack in Values)
        {
            if (stack.HasRoom && load.Items.CountOf(stack.ItemType) + load.CountComing(stack.ItemType) > 0)
                return true;
        }

        return false;
    }

    /// <summary>Gives all food back to the pool.</summary>
    public void Empty()
    {
        foreach (FoodStack stack in Values)
            stack.Empty();
    }
}
