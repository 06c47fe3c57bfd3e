using Vantrel.Liftdeck.Ads;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>
/// What the skin shop and the skin room share: the cook on his stage, the name and the abilities of the skin that he
/// tries on, and what follows when one is chosen or paid for. The real cook changes when the screen closes.
/// </summary>
public abstract class SkinScreen : Window
{
    AbilityLines abilities = null!;

    public Skin? Previewed { get; private set; }

    public PlayerSkin Model => Catwalk.Model;

    protected static SkinManager Skins => skinManager;

    private protected Catwalk Catwalk { get; private set; } = null!;

    /// <summary>The row with the abilities, in case the screen has something to add to it.</summary>
    protected SceneObject Note { get; private set; } = null!;

    /// <summary>Shows on all cards and buttons what is owned and worn.</summary>
    public abstract void UpdateAll();

    internal static void OnShop() => uiManager.OpenStore(isForceOpen: true);

    internal void OnRv(Skin skin) => AdsHelper.RewardedVideo.Show(
        EPlacement.skin_free,
        "",
        _ =>
        {
            RvJob(skin);
            AnalyticsForStageData.SetShowRewardAdCount(EPlacement.skin_free);
        },
        static () => VirtualJoystick.Instance?.JoystickClear());

    /// <summary>The skin's price is about to be paid.</summary>
    internal virtual void BeforeCost(Skin skin)
    {
    }

    /// <summary>The skin's price was paid.</summary>
    internal abstract void OnCost(Skin skin);

    /// <summary>Jewels were paid in place of the videos that were left.</summary>
    internal abstract void OnJewel(Skin skin);

    protected abstract void SetList();

    protected abstract void ScrollTo(Skin skin);

    protected virtual void Celebrate(Skin skin) => Catwalk.Celebrate();

    /// <summary>The frame, with the stage beside or above it. It gives the column for the cards.</summary>
    protected SceneObject AddStageAndFrame(Action close, bool turnsByVerticalDrags, float stripHeight = 0)
    {
        Catwalk = Catwalk.Build();
        SceneObject body = AddFrame("", hasCross: false);
        CloseButton = Frame!.AddCross().OnClick(close);
        RoomFit.Replace(body, Catwalk.FitInto).StripHeight = stripHeight;
        Object.Find("Ground")!.Add<TurnTable>(area => (area.Model, area.TakesVerticalDrags) = (Model.Object, turnsByVerticalDrags));
        body.AddBox("BelowRibbon").Sized(0, 2);
        Note = body.AddRow("Note", gap: Layouts.Gap / 2);
        abilities = new AbilityLines(Note);
        return body;
    }

    protected void OnPrivew(Skin skin)
    {
        Previewed = skin;
        Model.Change(skin.Index);
        Frame!.Title.Text = skin.Name;
        abilities.Show(SkinManager.AbilitiesOf(skin));
        uiManager.Counters.ShowTokens(isNeeded: skin.CostType == ECurrencyType.Token);
    }

    protected void OnEquip(Skin skin)
    {
        Skins.SelectedSkinIndex = skin.Index;
        ScrollTo(skin);
        OnPrivew(skin);
        Catwalk.ShowOff();
        UpdateAll();
    }

    protected void Unlock(Skin skin)
    {
        Skins.Unlock(skin.id, isNeedSave: true);

        // A video ends at any time: by then the screen may be gone.
        if (!IsOpen)
            return;
        OnEquip(skin);
        Celebrate(skin);
    }

    protected override void OnOpen()
    {
        Catwalk.FaceFront();
        SetList();
        Catwalk.Dance();
    }

    protected override void OnClose()
    {
        Skins.ChangeSkin(Skins.SelectedSkinIndex);
        Skins.SetAlarm(false);
        uiManager.Counters.ShowTokens(isNeeded: false);
        uiManager.Counters.ShowNewestPurse(isOpen: false);
    }

    // Another screen may have lain over this one, given a skin and shown other purses.
    protected override void OnEnable()
    {
        Catwalk.Object.Active = true;
        uiManager.Counters.ShowNewestPurse(isOpen: true);
        UpdateAll();
    }

    protected override void OnDisable() => Catwalk.OrNull()?.Object.Active = false;

    void RvJob(Skin skin)
    {
        int watched = gameManager.SkinRvCount.GetValueOrDefault(skin.id) + 1;
        if (watched >= skin.cost_rv)
        {
            Unlock(skin);
            return;
        }

        gameManager.SkinRvCount[skin.id] = watched;
        gameManager.SaveInstanceData();
        UpdateAll();
    }
}
