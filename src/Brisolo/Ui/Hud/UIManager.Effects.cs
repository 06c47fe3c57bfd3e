/*
 * Builds one effector per kind of earning and makes the icon of the target box hop as pieces land.
 * BuildEffectors needs the currency boxes to exist, because each effector aims at a box's icon.
 * ShowEarning starts a flight from the cook's place on the screen; each absorbed particle then
 * comes back through BounceImg, which runs Co_BounceImg. The hop and the place on the screen are
 * shared, so a new call takes over from the one before.
 */
using System.Collections;
using Brisolo.Content;

namespace Brisolo;

/// <summary>What the player earns flies to its box, whose icon hops for each piece that arrives.</summary>
public sealed partial class UIManager
{
    const float BOUNCE_TIME = 0.2f;
    const float FlyingIconSize = 34;
    const int IconsAtHand = 30;

    /// <summary>
    /// The curves are read with the passed share of BOUNCE_TIME. At 0.06 s the share is 0.3, so the
    /// icon is 1.28 wide and 1.35 high; at 0.13 s it is 0.65, and the icon dips to 0.94 by 0.9.
    /// Both start and end at 1, so the hop joins the resting size without a jump.
    /// </summary>
    static readonly Curve _bounceCurve_X = new((0, 1), (0.3f, 1.28f), (0.65f, 0.94f), (1, 1));
    static readonly Curve _bounceCurve_Y = new((0, 1), (0.3f, 1.35f), (0.65f, 0.9f), (1, 1));

    SceneObject worldPlace = null!;
    Routine? _coImgBounce;
    /// <summary>
    /// The icon that hopped last, kept so that its size can be put right if the next hop cuts it
    /// short.
    /// </summary>
    UiRect? bouncing;

    public CustomeCurrencyEffector MoneyEffector { get; private set; } = null!;

    public CustomeCurrencyEffector EventMoneyEffector { get; private set; } = null!;

    public CustomeCurrencyEffector MaxMoneyEffector { get; private set; } = null!;

    public CustomeCurrencyEffector JewelEffector { get; private set; } = null!;

    public CustomeCurrencyEffector TokenEffector { get; private set; } = null!;

    /// <summary>Where the cook stands, seen on the screen: a place for flights to begin at.</summary>
    public SceneObject PlaceOfPlayer => PlaceOnScreen(Game.CurStage.Player.Object.Position + Vector3.UnitY);

    /// <summary>Where something in the restaurant lies on the screen. The next call moves the place.</summary>
    public SceneObject PlaceOnScreen(Vector3 worldPosition)
    {
        // Without a main camera the place stays where the last call left it.
        if (Camera.Main is { } camera)
            worldPlace.Position = Screen.ToCanvas(camera.WorldToScreen(worldPosition));
        return worldPlace;
    }

    /// <summary>So many notes fly from the cook into the purse, with a ring.</summary>
    public void ShowEarning(int notes)
    {
        // Event stages have a purse of their own, so the notes must fly to that box.
        CustomeCurrencyEffector effector = Game.IsEventStage() ? EventMoneyEffector : MoneyEffector;
        effector.Play(notes, spreadPoint: PlaceOfPlayer);
        Singletons.soundManager.PlayFX(SoundId.GetMoney);
    }

    /// <summary>Lets an icon hop. There is one hop at a time.</summary>
    public void BounceImg(UiRect? icon)
    {
        // A missing icon returns before the running hop is touched.
        if (!icon.Exists())
            return;
        _coImgBounce?.Stop();
        // A stopped routine never reaches its last line, so the old icon would stay at whatever
        // size it had. It may be gone by now, hence the check.
        bouncing.OrNull()?.Object.LocalScale = Vector3.One;
        bouncing = icon;
        _coImgBounce = StartRoutine(Co_BounceImg(icon));
    }

    public void OnAbsorbSpriteParticle(UiRect? icon) => BounceImg(icon);

    static IEnumerator Co_BounceImg(UiRect icon)
    {
        for (float passed = 0; passed < BOUNCE_TIME; passed += Clock.Delta)
        {
            icon.Object.LocalScale = new Vector3(_bounceCurve_X.At(passed / BOUNCE_TIME), _bounceCurve_Y.At(passed / BOUNCE_TIME), 1);
            yield return null;
        }

        // The loop ends without drawing share 1, so the exact resting size is set here.
        icon.Object.LocalScale = Vector3.One;
    }

    void BuildEffectors()
    {
        worldPlace = hud.AddBox("WorldPlace").Object;
        _currencyEffectView = AddColumn("FlyingCurrencies");
        MoneyEffector = AddEffector(ECurrencyUIType.Money, "IconMoney", moneyBox);
        EventMoneyEffector = AddEffector(ECurrencyUIType.EventMoney, "IconEventMoney", eventMoneyBox, isShown: false);
        JewelEffector = AddEffector(ECurrencyUIType.Jewel, "IconJewel", jewelBox);
        // Flies to the same box as MoneyEffector, but only MoneyEffector becomes that box's Fx
        // below.
        MaxMoneyEffector = AddEffector(ECurrencyUIType.MaxMoney, "IconMoney", moneyBox);
        TokenEffector = AddEffector(ECurrencyUIType.Token, "IconToken", tokenBox);
        (moneyBox.Fx, eventMoneyBox.Fx, jewelBox.Fx, tokenBox.Fx) = (MoneyEffector, EventMoneyEffector, JewelEffector, TokenEffector);
    }

    CustomeCurrencyEffector AddEffector(ECurrencyUIType type, string icon, CurrencyBox box, bool isShown = true)
    {
        CustomeCurrencyEffector effector = _currencyEffectView.Add(type, 0, 0, isShown).Object.Add<CustomeCurrencyEffector>(flight =>
        {
            (flight.Icon, flight.IconSize, flight.ParticleCount) = (Pictures.Get(icon), new Vector2(FlyingIconSize), IconsAtHand);
            flight.AbsorbCenterPoint = box.Icon.Rect;
        });
        effector.Init();
        // Pieces that land less than 0.2 s apart restart the hop instead of adding to it.
        effector.OnAbsorbParticle += () => BounceImg(box.Icon.Rect);
        return effector;
    }
}
