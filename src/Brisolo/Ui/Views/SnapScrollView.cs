/*
 * Brings a horizontally scrolled row to rest on an item once the finger is off and the row has
 * slowed down. Init has to run first, then ResetItemNormals, which fills the list of resting
 * places that the item indexes refer to. OnLateFrame watches the drag and calls Snap, which picks
 * the nearest place; Snap and GoItemPos both move the row through Glide, which keeps one routine
 * at a time.
 */
namespace Vantrel.UI;

/// <summary>Makes the <see cref="ScrollView"/> beside it, a row of equal items, come to rest on one of them.</summary>
public sealed class SnapScrollView : Component
{
    const float _snapLimitVelocity = 300;       // canvas units a second; a faster row slides on first
    const float _snapLimitDuration = 0.2f;
    const float MoveSeconds = 0.25f;

    static readonly Curve _curve = new((0, 0), (0.4f, 0.75f), (1, 1));

    readonly List<float> restingPlaces = [];    // how far the row has moved to the left, for each item
    ScrollView scroll = null!;
    float itemStep;
    float _padding;
    bool _isOnDrag;
    bool isSnapDue;
    Routine? _coSnap;

    public event Action? OnBeginScrollEvent;

    public event Action? OnEndedScrollEvent;

    public event Action<int>? OnChangeItemIndexEvent;

    public bool IsInited { get; private set; }

    public int ItemIndex { get; private set; }

    public int TotalItemCount => restingPlaces.Count;

    public bool DragLock
    {
        get => !scroll.Interactable;
        set => scroll.Interactable = !value;
    }

    UiRect Content => scroll.Content!;

    float Scrolled
    {
        get => -Content.AnchoredPosition.X;
        set => Content.AnchoredPosition = Content.AnchoredPosition with { X = -value };
    }

    /// <summary>Measures view and item, once.</summary>
    public void Init(UiRect item)
    {
        if (IsInited)
            return;

        (IsInited, scroll) = (true, Object.Get<ScrollView>()!);
        (scroll.ScrollsAcross, scroll.ScrollsUpAndDown) = (true, false);
        // The gap beside an item centred in the view: a view of 1000 and an item of 600 give 200.
        _padding = (Object.Get<UiRect>()!.Width - item.Width) / 2;
        itemStep = item.Width + (Content.Object.Get<RowLayout>()?.Spacing ?? 0);
    }

    /// <summary>To be called whenever the row has been filled.</summary>
    public void ResetItemNormals()
    {
        Content.Settle();
        restingPlaces.Clear();

        // The last item rests where the row ends: a place beyond that would only be pulled back.
        float end = MathF.Max(0, Content.Width - Object.Get<UiRect>()!.Width);
        // With a view of 1000, a content of 2300, a padding of 200 and a step of 650, end is 1300
        // and the places are 0, 650 and 1300. A step of zero would never get to the end, hence the
        // first condition.
        for (float place = 0; itemStep > 0 && place < Content.Width - _padding && !restingPlaces.Contains(end); place += itemStep)
            restingPlaces.Add(MathF.Min(place, end));
    }

    public void GoItemPos(int itemIndex, bool immediate)
    {
        if (itemIndex < 0 || itemIndex >= TotalItemCount)
            return;

        // A snap still due from an earlier drag would otherwise pull the row away from the item
        // asked for.
        isSnapDue = false;
        // The index changes only on arrival; a glide stopped on the way leaves it as it was.
        Glide(itemIndex, immediate ? 0 : MoveSeconds, () => SetItemIndex(itemIndex));
    }

    public void SetItemIndex(int index)
    {
        if (index == ItemIndex)
            return;

        ItemIndex = index;
        OnChangeItemIndexEvent?.Invoke(index);
    }

    protected override void OnLateFrame()
    {
        if (!IsInited)
            return;

        // True only in the first frame of a drag, as _isOnDrag still holds the last frame's state.
        if (scroll.IsDragged && !_isOnDrag)
        {
            _coSnap?.Stop();
            isSnapDue = true;
            OnBeginScrollEvent?.Invoke();
        }

        _isOnDrag = scroll.IsDragged;
        if (isSnapDue && !_isOnDrag && MathF.Abs(scroll.Speed.X) <= _snapLimitVelocity && TotalItemCount > 0)
            Snap();
    }

    void Snap()
    {
        isSnapDue = false;
        // Here the index changes before the glide. Of two places equally near, MinBy takes the
        // first.
        SetItemIndex(restingPlaces.IndexOf(restingPlaces.MinBy(place => MathF.Abs(place - Scrolled))));
        Glide(ItemIndex, _snapLimitDuration, () => OnEndedScrollEvent?.Invoke());
    }

    void Glide(int index, float seconds, Action arrived)
    {
        _coSnap?.Stop();
        // Left-over speed would go on pushing the row against the glide.
        scroll.Speed = Vector2.Zero;
        _coSnap = StartRoutine(Co_Glide(restingPlaces[index], seconds, arrived));
    }

    async Steps Co_Glide(float target, float seconds, Action arrived)
    {
        float begin = Scrolled;
        for (float timer = 0; timer < seconds; timer += Clock.Delta)
        {
            Scrolled = float.Lerp(begin, target, _curve.At(timer / seconds));
            await Wait.NextFrame;
        }

        Scrolled = target;
        arrived();
    }
}
