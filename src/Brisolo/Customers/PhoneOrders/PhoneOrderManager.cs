using System.Text.Json.Nodes;
using Brisolo.Scripting;

namespace Brisolo;

/// <summary>
/// Large orders against the clock: a rider and a streamer come in turns, five minutes after the last order has ended. There
/// is one order in the whole game, and its time runs on while the player is in another restaurant: see
/// PhoneOrderManager.Clock.cs. How it ends is in PhoneOrderManager.Results.cs, and what outlasts the game in
/// <see cref="PhoneOrderMemory"/>.
/// </summary>
public sealed partial class PhoneOrderManager : Singleton<PhoneOrderManager>, IFeature, ITellsState
{
    /// <summary>What a party eats, if there were no tables at all.</summary>
    public const int MENU_COUNT = 100;

    const string PHONE_ORDER_DELIVERY_APPEAR_KEY = "podak";
    const string PHONE_ORDER_STREAMER_APPEAR_KEY = "posak";
    const int NoStage = -1;
    const int TablesForStreamer = 2;

    public int CurrentPhoneOrderStageId { get; private set; } = NoStage;

    /// <summary>From his arrival until he sets off for home.</summary>
    public PhoneOrderCustomer? Customer { get; set; }

    /// <summary>This restaurant takes phone orders.</summary>
    public bool IsOpen { get; private set; }

    public bool IsExistPhoneOrderAtCurrentStage => CurrentPhoneOrderStageId == gameManager.StageId;

    public bool IsExistPhoneOrderAllStage => CurrentPhoneOrderStageId != NoStage;

    /// <summary>The order as it was last saved.</summary>
    public TempDataManager.CustomerData? Record => TempDataManager.Load(CurrentPhoneOrderStageId);

    static PhoneOrderMemory Memory => GameFeatures.Get<PhoneOrderMemory>();

    /// <summary>True once for each kind in the life of a save.</summary>
    public static bool IsFirstAppear(OrderCustomerType type)
    {
        string key = type == OrderCustomerType.TableCustomer ? PHONE_ORDER_STREAMER_APPEAR_KEY : PHONE_ORDER_DELIVERY_APPEAR_KEY;
        bool isFirst = !Preferences.GetBool(key);
        Preferences.SetBool(key, true);
        return isFirst;
    }

    /// <summary>
    /// They take turns, unless there is only one table. The streamer would hold up the line until it is empty, while whoever
    /// sits there waits for the next customer from that line.
    /// </summary>
    public OrderCustomerType GetPhoneOrderType() =>
        gameManager.TotalActiveTableCount < TablesForStreamer ? OrderCustomerType.DeliveryCustomer : Memory.Next;

    /// <summary>The restaurant has the star level that brings phone orders. When the level is new, the first customer comes at once.</summary>
    public void Open(bool isLoadReward)
    {
        IsOpen = true;
        if (IsExistPhoneOrderAllStage)
            Load();
        else if (isLoadReward)
            Run(ICountDown());
        else
            Spawn();
    }

    /// <summary>No further customer is asked for. An order that runs goes on.</summary>
    public void Close()
    {
        IsOpen = false;
        StopCountDown();
    }

    public void Spawn()
    {
        StopCountDown();
        if (Customer == null)
            customerSpawner.WantedByPhone = GetPhoneOrderType();
    }

    /// <summary>The customer has placed his order.</summary>
    public void Play()
    {
        Memory.TakeTurn();
        Save();
        uiManager.OpenPhoneOrderButton();
        Run(IDuration());
    }

    /// <summary>Writes the order down as it stands, for when the player comes back to this restaurant.</summary>
    public void Save()
    {
        if (Customer is not { PhoneOrder.IsOpen: true })
            return;
        CurrentPhoneOrderStageId = gameManager.StageId;
        Customer.SaveTempData();
    }

    /// <summary>The reward goes by the boosts that ran when the cook last left the customer.</summary>
    public void Reprice()
    {
        if (Customer is { PhoneOrder.IsOpen: true })
            Record?.FoodPrice = Customer.PriceNow;
    }

    /// <summary>Asks for the rider (0) or the streamer (1) now.</summary>
    public void Cheat(int number)
    {
        if (IsExistPhoneOrderAllStage)
            Fail();
        Memory.Next = (OrderCustomerType)(number & 1);
        Open(isLoadReward: false);
    }

    // A cheat lets an order begin where no star level opens them.
    void IFeature.OpenStage() => Load();

    // An order ends with the game. Without this, the other Save would run whenever the game is saved.
    void IFeature.Save()
    {
    }

    void IFeature.LeaveStage()
    {
        StopCountDown();
        Save();
        customerSpawner.WantedByPhone = null;
        uiManager.PhoneOrders.LeaveStage();
        Customer?.GoHome();
    }

    void ITellsState.TellState(JsonObject state) => state["phoneOrder"] = new JsonObject
    {
        ["customer"] = Customer?.Type.ToString() ?? "None",
        ["wanted"] = Wanted.Sum(),
        ["seconds"] = IsExistPhoneOrderAllStage ? Timer : 0,
    };

    protected override void OnWake() => Singletons.phoneOrderManager = this;

    /// <summary>The player is back in the restaurant of the order.</summary>
    void Load()
    {
        if (!IsExistPhoneOrderAtCurrentStage || Customer != null || Record is not { } record)
            return;
        CustomerSpawner.SpawnPhoneOrderCustomerForLoadTempData(record.Type).LoadTempData(record);
        if (IsCompleteOrderItems())
            uiManager.OpenPhoneOrderPopupUI(isFocusUp: false);
    }
}
