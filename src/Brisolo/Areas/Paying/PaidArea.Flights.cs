namespace Brisolo;

/// <summary>What is paid flies onto the plate, and the gauge fills. With the last unit the player gets what he has paid for.</summary>
public abstract partial class PaidArea
{
    const float FillSeconds = 0.1f;
    const float LandingWidth = 0.65f;           // metres around the middle of the plate
    const float TurnBetweenLandings = 137.5f;   // degrees: no two notes land side by side

    float landingAngle;

    /// <summary>The last unit has landed. What must not be lost happens now: the game is saved right after.</summary>
    protected virtual void OnPaid()
    {
    }

    /// <summary>The gauge is full: show what was bought.</summary>
    protected abstract void OnFilled();

    void Fly(Item thing, int left, float pitch)
    {
        lastFlight = Clock.Now;
        soundManager.PlayRestaurantFX(thing.itemType == ItemType.Money ? SoundId.GaugeMoneyFill : SoundId.GaugeFill, pitch);
        Taptic.Light();
        float filled = SlideFor(left);
        thing.Object.Rotation = Quaternion.Identity;
        thing.Parabola(NextLanding(), () => Land(thing, filled, isLast: left == 0));
    }

    /// <summary>On a ring round the middle, where the player would hide the notes.</summary>
    Vector3 NextLanding()
    {
        landingAngle += TurnBetweenLandings;
        return thisTransform.Position + Vector3.Transform(new Vector3(0, 0, LandingWidth), Turns.FromAngles(0, landingAngle, 0));
    }

    void Land(Item thing, float filled, bool isLast)
    {
        thing.PutAway();
        ShowPriceText();
        Tween filling = slide.TweenScaleY(filled, FillSeconds);
        if (!isLast)
            return;
        Settle();
        filling.OnDone(OnFilled);
    }

    /// <summary>The purchase counts from here on, whatever becomes of its show.</summary>
    void Settle()
    {
        TimesPaid++;
        OnPaid();
        FinishGuideStep();
        gameManager.SaveInstanceData();
    }
}
