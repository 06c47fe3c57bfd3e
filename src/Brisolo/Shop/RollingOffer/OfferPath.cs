/*
 * Lays out a group's cards on a board of six slots and moves them up when the first is taken.
 * SetList fills pooled forms and puts them in order into offerList, whose index is the slot; cards
 * past the sixth wait there hidden. RemoveFirst drops the head, slides the rest one slot on and
 * unlocks the new head, while Refresh redraws the cards in place. PlaceOf alone decides where a
 * slot lies, for cards and arrows alike.
 */
using Card = Vantrel.Statics.RollingOfferData.RollingOffer;

namespace Game.RollingOffer;

/// <summary>The cards of a group along a way that winds from the top left down, with an arrow from each to the next.</summary>
sealed class OfferPath
{
    const int Columns = 3;
    const int Rows = 2;
    const int Slots = Columns * Rows;
    const float Gap = 36;
    const float GrowSeconds = 0.5f;
    const float ShrinkSeconds = 0.3f;
    const float SlideSeconds = 0.25f;
    const float SecondsBetweenCards = 0.1f;
    const float ComesFrom = 150;        // a card that had no slot, from the right

    static readonly Vector2 Step = RollingOfferForm.Size + new Vector2(Gap);

    readonly ViewList<RollingOfferForm> pool;
    readonly List<RollingOfferForm> offerList = [];
    readonly SceneObject[] arrows;

    internal OfferPath(SceneObject body, Action<RollingOfferForm> taken)
    {
        SceneObject board = body.AddBox("Path").Sized((Columns * Step.X) - Gap, (Rows * Step.Y) - Gap).Object;
        // Arrow i leads from slot i to slot i + 1, so six slots have five arrows.
        arrows = [.. Enumerable.Range(0, Slots - 1).Select(slot => AddArrow(board, PlaceOf(slot), PlaceOf(slot + 1)))];
        pool = new ViewList<RollingOfferForm>(board, parent => RollingOfferForm.Build(parent, taken));
    }

    internal RollingOfferForm? First => offerList.FirstOrDefault();

    /// <param name="init">The cards are there at once, and don't grow in.</param>
    internal void SetList(IEnumerable<Card> cards, bool init)
    {
        offerList.Clear();
        pool.Show(cards, (form, card) =>
        {
            int slot = offerList.Count;
            offerList.Add(form);
            form.SetInfo(card, isUnlock: slot == 0);
            (form.Rect.AnchoredPosition, form.Object.Active) = (PlaceOf(slot), slot < Slots);
            // Comes after SetInfo, which ends the form's movements and sets its scale back to one.
            if (!init)
                form.Move(form.Object.PopUp(GrowSeconds));
        });
        ShowArrows();
    }

    /// <summary>Shows anew what comes of the cards, where they are.</summary>
    internal void Refresh() => offerList.ForEach(form => form.ShowTurn(form == First));

    /// <summary>The first card goes, the others move up one by one, and the next is unlocked.</summary>
    internal async Steps RemoveFirst()
    {
        // There must be a card, or this throws. Once it is out of the list, First is already the
        // next one.
        RollingOfferForm gone = offerList[0];
        offerList.RemoveAt(0);
        gone.Move(gone.Object.TweenScale(0, ShrinkSeconds).OnDone(() => gone.Object.Active = false));
        // With cards left, they start to move while the first still shrinks. The last card of all
        // is given its full 0.3 seconds.
        await Yielders.WaitForSeconds(offerList.Count > 0 ? SecondsBetweenCards : ShrinkSeconds);

        for (int slot = 0; slot < Math.Min(offerList.Count, Slots); slot++)
        {
            SlideTo(offerList[slot], PlaceOf(slot));
            // The last card leads nowhere, so the arrow behind it goes. With four cards left that
            // is arrows[3]; a card in the sixth slot has no arrow.
            if (slot == offerList.Count - 1 && slot < arrows.Length)
                arrows[slot].TweenScale(0, SlideSeconds).Ease(Ease.InOutCubic).Id(Kit.TweenId);
            await Yielders.WaitForSeconds(SecondsBetweenCards);
        }

        First?.Unlock();
    }

    static Vector2 PlaceOf(int slot)
    {
        (int row, int along) = Math.DivRem(slot, Columns);
        // Odd rows run from right to left. Slot 2 lies at (220, 193), and slot 3 right below it at
        // (220, -193).
        int column = row % 2 == 0 ? along : Columns - 1 - along;
        return Step * new Vector2(column - ((Columns - 1) / 2f), ((Rows - 1) / 2f) - row);
    }

    static void SlideTo(RollingOfferForm form, Vector2 place)
    {
        // A card that waited hidden is first set 150 to the right of its slot, then slides in like
        // the others.
        if (!form.Object.Active)
        {
            (form.Rect.AnchoredPosition, form.Object.Active) = (place + new Vector2(ComesFrom, 0), true);
            form.Move(form.Object.PopUp(SlideSeconds));
        }

        form.Move(form.Rect.TweenAnchoredPosition(place, SlideSeconds).Ease(Ease.InOutCubic));
    }

    static SceneObject AddArrow(SceneObject board, Vector2 from, Vector2 to)
    {
        Image arrow = board.AddPicture("Arrow", "PathArrow", Gap);
        arrow.Rect.AnchoredPosition = (from + to) / 2;
        arrow.Object.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)));
        return arrow.Object;
    }

    void ShowArrows()
    {
        for (int i = 0; i < arrows.Length; i++)
        {
            // A shrinking left from RemoveFirst would otherwise go on and hide the arrow again.
            Tweens.Kill(arrows[i]);
            arrows[i].LocalScale = i < offerList.Count - 1 ? Vector3.One : Vector3.Zero;
        }
    }
}
