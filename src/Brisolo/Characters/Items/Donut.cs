namespace Brisolo;

/// <summary>Food with several models, of which it shows another each time it leaves its pool.</summary>
public sealed class Donut : Item
{
    public SceneObject[] _donuts = [];

    protected override void OnWake() => Object.GetOrAdd<Icing>();

    /// <summary>An item switches itself off while it rests and on for every flight, so it can't tell by itself when it appears.</summary>
    sealed class Icing : Component
    {
        protected override void OnEnable()
        {
            SceneObject[] models = Object.Get<Donut>()!._donuts;
            int picked = Dice.Range(0, models.Length);
            for (int i = 0; i < models.Length; i++)
                models[i].Active = i == picked;
        }
    }
}
