namespace Brisolo.Content;

/// <summary>The plate on the floor where one stands to sell: it breathes to be seen, and lights up while somebody is on it.</summary>
public static class SellBoardLook
{
    const float Breath = 1.6f;          // seconds

    static readonly AnimationGraph Graph = new AnimationGraph()
        .Add(new AnimationState("Off", Breath) { Act = Breathe })
        .Add(new AnimationState("On", 1) { Act = Shine })
        .Change("Off", "On", 0, Condition.On("On"))
        .Change("On", "Off", 0, Condition.Off("On"));

    public static Animator AddTo(SceneObject plate)
    {
        plate.Add<ModelView>(view => view.Mesh = Models.Get("SellBoard"));
        return plate.Add<Animator>(animator => animator.Graph = Graph);
    }

    static void Breathe(SceneObject plate, float seconds) => Show(plate, 1 + (0.05f * MathF.Sin(seconds / Breath * MathF.Tau)), glow: 0);

    static void Shine(SceneObject plate, float seconds) => Show(plate, 1.08f, glow: 0.3f);

    static void Show(SceneObject plate, float size, float glow)
    {
        plate.LocalScale = new Vector3(size, 1, size);
        plate.Get<ModelView>()!.Glow = glow;
    }
}
