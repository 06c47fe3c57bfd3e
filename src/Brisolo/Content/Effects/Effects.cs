namespace Brisolo.Content;

/// <summary>Every effect of the game, by the name under which it is asked for.</summary>
public static partial class Effects
{
    const string Folder = "Effect/";

    static readonly Color[] Party = [Palette.Coral, Palette.Yellow, Palette.Teal, Palette.Pink, Palette.Purple, "#7BCB6B", "#FFFFFF"];
    static readonly Color[] Dust = ["#FFFFFF", "#FFF6E6", "#F3E8D8"];
    static readonly Color[] Golden = ["#FFD23F", "#FFE98A", "#FFB52E"];

    static readonly Curve PopAndShrink = new((0, 0.3f), (0.15f, 1), (0.5f, 0.85f), (1, 0));
    static readonly Curve PopAndStay = new((0, 0), (0.14f, 1.2f), (0.26f, 1), (0.8f, 1), (1, 0));
    static readonly Curve SwellAndFade = new((0, 0.3f), (1, 1));
    static readonly Curve FadeAtEnd = new((0, 1), (0.6f, 1), (1, 0));

    public static void Define()
    {
        Crumbs.Define();
        DefineJoys();
        DefineMoods();
        DefineAirs();
        for (ParticleType kind = 0; kind < ParticleType.Total; kind++)
            DefinePool(kind);
    }

    /// <summary>Lets an object carry an effect; null, and one line in the log, when there is none of that name.</summary>
    public static ParticleSystem? AddTo(SceneObject thing, string name) => Assets.Get<Effect>(Folder + name)?.AddTo(thing);

    /// <summary>Effects come out of the pools playing, and those that end by themselves return by themselves.</summary>
    static void DefinePool(ParticleType kind) => PoolTemplate.Define(kind, parent =>
    {
        var thing = new SceneObject(kind.ToString(), parent);
        ParticleSystem system = AddTo(thing, kind.ToString())!;
        system.PlaysOnEnable = true;
        if (system.Recipe is { Loops: false })
            thing.Add<ParticleSystemAutoDestroy>(end => (end.ps, end.particleType) = (system, kind));
        return thing;
    });

    static void Add(string name, params ParticleRecipe[] parts) => Assets.Define(Folder + name, () => new Effect(parts));

    /// <summary>Soft balls that roll away over the floor.</summary>
    static ParticleRecipe Puffs(int burst, float width, float speed, float size) => new()
    {
        Burst = burst,
        Source = ParticleSource.Ring,
        SourceSize = new Vector3(width, 0, width),
        Speed = (0.6f * speed, speed),
        Drag = 3,
        Gravity = -0.5f,
        Life = (0.45f, 0.8f),
        Size = (0.6f * size, size),
        SizeOverLife = PopAndShrink,
        Colors = Dust,
        Mesh = Crumbs.Puff,
    };

    /// <summary>Things that are thrown up and fall down again.</summary>
    static ParticleRecipe Fountain(string mesh, int burst, float speed, Spread size, IReadOnlyList<Color>? colors = null) => new()
    {
        Burst = burst,
        SourceSize = new Vector3(0.3f),
        Fan = 38,
        Speed = (0.6f * speed, speed),
        Gravity = 9,
        Life = (0.7f, 1.1f),
        Size = size,
        Spin = (-500, 500),
        SizeOverLife = PopAndStay,
        Colors = colors ?? [Color.White],
        Mesh = mesh,
    };
}
