/*
 * Draws the box of one card and plays its opening. Build makes the parts once; Fill then sets them
 * back to a closed box with the given prizes, and Shine switches the glow behind it. Open plays
 * the whole show, calls back when the lid flies off, and returns when the rewards have risen out
 * of sight. The movements go through Play, which ties them to this box so that Fill can end them
 * together.
 */
using Brisolo.Content;
using Brisolo.Game.Util;

namespace Game.RollingOffer;

/// <summary>The lunch box on a card, with its rewards in front of it. It rattles, ducks and springs open.</summary>
sealed class OfferBox : Component
{
    internal const float Height = 160;

    const float BoxSize = 140;
    const float OneRewardSize = 84;
    const float RewardSize = 60;
    const float RewardsAt = -34;        // from the middle of the box
    const float Rise = 100;
    const float HaloAlpha = 0.9f;
    const float HaloSeconds = 0.2f;     // to burst out of the box
    const float RattleSeconds = 0.8f;
    const float RestSeconds = 0.2f;
    const float DuckSeconds = 0.15f;
    const float SpringSeconds = 0.05f;
    const float RiseSeconds = 1;
    const float FadeSeconds = 0.3f;

    Image halo = null!;
    Image box = null!;
    UiRect shelf = null!;
    ViewList<Image> thumbnails = null!;

    internal static OfferBox Build(SceneObject card) => card.AddBox("LunchBox").Band(Anchor.Top, 0, Height).Object.Add<OfferBox>(static lunch =>
    {
        lunch.halo = lunch.Object.AddPicture("Halo", "Rays", 1.5f * BoxSize);
        lunch.box = lunch.Object.AddPicture("Picture", "IconLunchBox", BoxSize);
        lunch.shelf = lunch.Object.AddBox("Rewards");
        lunch.shelf.Object.Add<RowLayout>().Spacing = -8;
        lunch.shelf.Object.Add<CanvasGroup>();
        lunch.thumbnails = new ViewList<Image>(lunch.shelf.Object, static shelf => shelf.AddPicture("Icon", "IconGift", RewardSize));
    });

    internal void Fill(Prize[] prizes)
    {
        // Ends running movements before the values are set back, as one still running would
        // overwrite them in the next frame.
        Tweens.Kill(this);
        (box.Picture, box.Object.LocalAngles) = (Pictures.Get("IconLunchBox"), Vector3.Zero);
        box.Object.LocalScale = halo.Object.LocalScale = Vector3.One;
        (shelf.AnchoredPosition, shelf.Object.Get<CanvasGroup>()!.Alpha) = (new Vector2(0, RewardsAt), 1);

        // A lone reward is drawn larger, at 84. Several are 60 each and overlap by 8, so three
        // take 3 * 60 - 2 * 8 = 164.
        float size = prizes.Length == 1 ? OneRewardSize : RewardSize;
        thumbnails.Show(prizes, (thumbnail, prize) =>
        {
            thumbnail.Picture = CurrencyUtil.GetCurrencySprite(prize.Type, prize.Value, isMaxMoney: true);
            thumbnail.Rect.Sized(size, size);
        });
    }

    /// <summary>
    /// Call it after Fill, which would end the glow again. The halo starts unseen, so a card that
    /// isn't due shows none.
    /// </summary>
    internal void Shine(bool isOn)
    {
        halo.Color = Inks.Yellow.WithAlpha(0);
        if (isOn)
            Play(halo.TweenColorAlpha(HaloAlpha, 1).Loop(kind: LoopKind.BackAndForth));
    }

    /// <param name="opened">The moment in which the lid flies off.</param>
    internal async Steps Open(Action opened)
    {
        SceneObject picture = box.Object;
        Play(Tweens.Sequence()
            .Then(picture.ShakeRotation(new Vector3(0, 0, 40), RattleSeconds, swings: 16))
            .Wait(RestSeconds)
            .Then(picture.TweenScaleY(0.5f, DuckSeconds))
            .Then(picture.TweenScaleY(1, SpringSeconds).Ease(Ease.Linear)));
        // Must add up to the sequence above, 0.8 + 0.2 + 0.15 + 0.05 = 1.2 seconds, or the lid
        // would fly off before or after the box springs up.
        await Yielders.WaitForSeconds(RattleSeconds + RestSeconds + DuckSeconds + SpringSeconds);

        box.Picture = Pictures.Get("IconLunchBoxOpen");
        Play(Tweens.Sequence().Then(picture.TweenScale(new Vector3(1.2f, 1.5f, 1), SpringSeconds)).Then(picture.TweenScale(1, SpringSeconds)));
        Tweens.Kill(halo);
        (halo.Color, halo.Object.LocalScale) = (Inks.Yellow, Vector3.Zero);
        Play(halo.Object.TweenScale(1, HaloSeconds));
        Play(shelf.TweenAnchoredPositionY(RewardsAt + Rise, RiseSeconds));
        // The fade starts after 0.7 seconds and takes 0.3, so it ends together with the rise of 1
        // second.
        Play(shelf.Object.Get<CanvasGroup>()!.TweenAlpha(0, FadeSeconds).Delay(RiseSeconds - FadeSeconds));
        Taptic.Light();
        opened();
        // Only the rise is waited for, as the shorter movements end within it. Open takes 1.2 + 1
        // = 2.2 seconds in all.
        await Yielders.WaitForSeconds(RiseSeconds);
    }

    void Play(Tween movement) => movement.For(this).Id(Kit.TweenId);
}
