/*
 * Holds up a counter's line at the guest who is on the phone. HoldUp marks him as the line's
 * obstacle and keeps the line, LetGo clears that mark, and Act switches his animation and chatter.
 */
using Vantrel.Statics;

namespace Brisolo;

/// <summary>A customer in a counter's line takes a call and forgets to move up. Those before him are served as usual.</summary>
public sealed class CallTrouble : Trouble
{
    WaitingLine<Customer>? line;

    public ParticleSystem? Chatter { get; set; }

    protected override TroubleKind Kind { get; } =
        new(ObjectGaugeType.Trouble_Call, "Counter_Trouble_Customer", ERollingQuestType.TROUBLE_CALL, SecondsToEnd: 0.1f);

    protected override bool IsKnown { get => gameManager.WaitCounterTroubleGuide; set => gameManager.WaitCounterTroubleGuide = value; }

    protected override void HoldUp()
    {
        line = Guest.Line!;
        // The index is his place at this moment, counted from 0: the third in line gives 2.
        line.Obstacle = (Guest, line.Members.IndexOf(Guest));
        soundManager.PlayRestaurantFX(SoundId.PhoneRing);
    }

    /// <summary>
    /// Needs an earlier HoldUp. The tuple finds the line before it assigns anything, so the
    /// obstacle is cleared on the old line although the field becomes null too.
    /// </summary>
    protected override void LetGo()
    {
        (line!.Obstacle, line) = (null, null);
        Manager?.WaitCounterTroubleInit(ZoneIndex, 0);
    }

    protected override void Act(bool isInTrouble)
    {
        Guest.ThisAnimator.SetBool("Phone", isInTrouble);
        if (isInTrouble)
            Chatter?.Play();
        else
            Chatter?.Stop();
    }
}
