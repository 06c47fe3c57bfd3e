using Game.StaffRoom;
using Game.Tutorial;
using Vantrel.Core;
using Vantrel.Statics;

namespace Game.Staff;

/// <summary>Joins the draws to the limiter of the free one and to the show, which presents one result after the other.</summary>
public sealed class DrawManager
{
    public DrawManager(InventoryManager inventory)
    {
        Controller = new DrawController(new DrawService(Model, inventory));
        Controller.DrawEvent += ShowDirection;
        var limits = new ConditionalAdModel(
            DrawModel.GetDrawLimit(EDrawType.AD), DrawModel.GetDrawCoolTime(EDrawType.AD), DrawModel.GetDrawSubCoolTime(EDrawType.AD));
        ConditionalAd = new ConditionalAd(limits, Controller.AdDraw, FreeDraw);
    }

    public DrawModel Model { get; } = new();

    public DrawController Controller { get; }

    public ConditionalAd ConditionalAd { get; }

    public DrawDirectionManager Direction { get; } = new();

    /// <summary>Whoever gets a pack here wants to see it at once.</summary>
    static bool IsShopping => uiManager.Windows.Top is StoreView or DrawStoreView or StaffView;

    public void OnLoad()
    {
        Model.Load();
        ConditionalAd.Model.OnLoad();
        ConditionalAd.Ticked += StaffRoomManager.RedDotCheck;
    }

    /// <summary>A draw from the store is shown at once. Any other waits for its moment, and is shown five at a time.</summary>
    public void ShowDirection(EDrawPlaceType placeType, bool isReDraw)
    {
        if (Controller.TakeResult(placeType) is [_, ..] ids)
            App.Coroutine(ShowInTurn(ids, placeType, isReDraw));
    }

    bool FreeDraw() => TutorialManager.IsPlayingType(ETutorialType.Draw) ? Controller.TutorialOneDraw() : Controller.FreeOneDraw();

    async Steps ShowInTurn(int[] ids, EDrawPlaceType place, bool isReDraw)
    {
        foreach (int[] few in ids.Chunk(DrawRoad.MostStaff))
        {
            while (!isReDraw && !IsTheMoment(place))
                await Wait.NextFrame;
            Direction.Show(few, place, isReDraw);
            isReDraw = false;
        }

        if (place != EDrawPlaceType.IAP)
            return;
        await Wait.While(() => Direction.IsDirecting);
        GameFeatures.Get<OfferManager>().DrawOfferCheck();
    }

    bool IsTheMoment(EDrawPlaceType place) => !Direction.IsDirecting && !transitionManager.isTransitioning
        && (place == EDrawPlaceType.Store || (PopupMoment.IsNow(isForceOpen: IsShopping, isTutorial: false) && StarLevelManager.GetReservedViewCount == 0));
}
