/*
 * Shows one of two states in the same balloon: locked, with the condition from
 * ExpandConditionManager, or unlocked, with the invitation. The constructor lays out the pictures
 * and the label once, and Open fills them and follows the target. The caller decides which state
 * holds, and must call Open again when it changes.
 */
using Vantrel.Localize;
using Vantrel.Statics;

namespace Brisolo;

/// <summary>At the pad that opens the next zone: what is still needed, or the invitation to go ahead.</summary>
public sealed class ExpandConditionBalloonView : HeadedBalloon
{
    const float Width = 262;
    const float Height = 108;
    const float LockSize = 46;
    const float IconSize = 50;
    static readonly Color LOCK_COLOR = "#969696";
    static readonly Color UNLOCK_COLOR = "#00B619";

    readonly Image _lockImage;
    readonly Image _conditionImage;
    readonly Label _conditionText;

    public ExpandConditionBalloonView(SceneObject parent, string name)
        : base(parent, name, Width, Height)
    {
        _lockImage = Upper.Object.AddPicture("Lock", "IconLock", LockSize);
        _lockImage.Rect.Pin(Anchor.Left, Margin, Margin / 2);
        _conditionImage = Contents.AddPicture("Icon", "IconStaff", IconSize);
        _conditionImage.Rect.Pin(Anchor.Left, Margin / 2);
        _conditionText = Contents.AddText("Condition", "", TextSizes.Small);
        _conditionText.Shrinks = true;
        // Starts right of the icon, which takes 50 from the left, so that long texts do not run
        // under it.
        _conditionText.Rect.Stretch(left: IconSize + Margin);
    }

    /// <summary>
    /// The restaurant and zone matter just while it is locked; the heading is the same in both
    /// states.
    /// </summary>
    public void Open(bool isLock, SceneObject target, int stageId, Zone zone)
    {
        Heading.Localize(LocaleKey.NEW_STORE);
        Upper.Color = isLock ? LOCK_COLOR : UNLOCK_COLOR;
        _lockImage.Picture = SpriteStorage.Get(isLock ? OfferRewardId.Lock : OfferRewardId.Unlock);
        _conditionImage.Picture = SpriteStorage.Get(isLock ? ExpandConditionManager.GetTypeSpriteId(stageId, zone) : SpriteId.NewStore);
        // The needed count is handed to the localized text as its argument.
        _conditionText.Text = isLock
            ? ExpandConditionManager.GetConditionLocaleKey(stageId, zone).Locale(ExpandConditionManager.GetConditionCount(stageId, zone))
            : LocaleKey.EXPAND.Locale();
        Follow(target);
    }
}
