namespace Brisolo;

/// <summary>What one sees and hears of a machine: its model, the hum and the smoke while it cooks, and the mark once it is full.</summary>
public sealed partial class CoffeeMachine
{
    const float HumVolume = 0.4f;
    const float MarkHeight = 1.35f;         // metres over the foot of the uppermost piece

    /// <summary>One model for each grade.</summary>
    public SceneObject[] gradeObjects = [];

    /// <summary>What one sees while nothing more fits, and while it cooks.</summary>
    public SceneObject? _maxObject;
    public ParticleSystem? _smoke;

    SoundSource _audioSource = null!;

    public Animator? thisAnimator { get; private set; }

    bool IsRunning
    {
        get;
        set
        {
            field = value;
            thisAnimator?.SetBool("On", value);
            MarkFull();
            if (value)
            {
                _audioSource.Play();
                _smoke?.Play();
            }
            else
            {
                _audioSource.Stop();
                _smoke?.Stop();
            }
        }
    }

    /// <summary>Looks like that grade from now on, and goes on cooking if it was.</summary>
    internal void WearModel(int grade)
    {
        thisAnimator = gradeObjects[grade].GetInChildren<Animator>(includeHidden: true);
        thisAnimator?.SetBool("On", IsRunning);
    }

    protected override void OnFrame() => _audioSource.Mute = !UserOptions.EnableSound || !SoundManager.IsRestaurantHeard;

    void MarkFull()
    {
        _maxObject?.Active = !HasRoom;
        if (Ingredients.Count > 0)
            _maxObject?.LocalPosition = new Vector3(0, Ingredients[^1].Object.LocalPosition.Y + MarkHeight, 0);
    }
}
