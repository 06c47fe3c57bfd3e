/*
 * Gather tests people, models, merged groups, particles and lamp halos against the camera's view
 * and fills the draw lists with instances; people, models and groups are also tested against the
 * sun's view for Casters. People must come before models, because they name the carriers that
 * IsCarriedInSight looks through. Their colours and poses go into the people table, and an
 * instance holds only the row. The table and the lists are uploaded last, once nothing more is
 * added to them.
 */
namespace Hearth.Desktop;

/// <summary>Sorts what stands in the scene into the passes that draw it, and leaves out what can't be seen.</summary>
sealed class SceneContents : IDisposable
{
    const float Gesture = 0.6f;          // metres that a person may reach beyond its resting shape

    readonly GpuMeshes meshes = new();
    readonly PeopleTable people = new();
    /// <summary>
    /// The carriers of this gathering, not to be mixed up with the draw list InSight: a model
    /// beneath one of them is sorted into that list.
    /// </summary>
    readonly List<SceneObject> inSight = [];

    internal StillModels Still { get; } = new();

    internal DrawList Solid { get; } = new();

    internal DrawList Fading { get; } = new();

    internal DrawList Casters { get; } = new();

    /// <summary>People who stay in sight, with all that they carry.</summary>
    internal DrawList InSight { get; } = new();

    internal void Gather(Lighting lighting)
    {
        Solid.Clear();
        Fading.Clear();
        Casters.Clear();
        InSight.Clear();
        inSight.Clear();
        people.Clear();
        meshes.DropAbandoned();

        foreach (PersonView person in PersonView.Live.Members)
            Add(person, lighting);
        Still.BeginFrame();
        foreach (ModelView model in ModelView.Live.Members)
        {
            // What Still holds is drawn with its merged group further down, so adding it here as
            // well would draw it twice.
            if (Layers.IsSeen(model.Object) && !Still.Holds(model))
                Add(model, lighting);
        }

        Still.EndFrame();
        foreach (StillGroup group in Still.Groups)
            Add(group, lighting);

        foreach (ParticleSystem system in ParticleSystem.Live.Members)
            Add(system, lighting);
        foreach (Lamp lamp in Lamp.Live.Members)
        {
            if (lamp.Halo > 0 && Layers.IsSeen(lamp.Object) && lighting.Seen.Sees(lamp.Object.Position, lamp.Halo))
                Solid.Things.Add(meshes.Of(Halo.Mesh), Halo.Of(lamp, lighting.Seen));
        }

        people.Upload();
        // Read only after the upload, which makes a new texture when the table has outgrown the
        // old one.
        lighting.People = people.Texture;
        Solid.Upload();
        Fading.Upload();
        Casters.Upload();
        InSight.Upload();
    }

    public void Dispose()
    {
        Solid.Dispose();
        Fading.Dispose();
        Casters.Dispose();
        InSight.Dispose();
        people.Dispose();
        Still.Dispose();
        meshes.Dispose();
    }

    void Add(ModelView model, Lighting lighting)
    {
        if (model.Mesh is not { } mesh || model.Tint.A <= 0)
            return;
        Matrix4x4 place = model.Object.WorldMatrix;
        Bounds bounds = mesh.Bounds.Transformed(place);
        bool isSeen = lighting.Seen.Sees(bounds);
        // Tested apart from the camera's view, since a thing outside the picture can still throw
        // its shadow into it.
        bool casts = ShadowMap.Takes(model, bounds) && lighting.FromSun.Sees(bounds);
        if (!isSeen && !casts)
            return;

        var instance = new Instance(place, model.Tint, model.Glow);
        // Fading comes before being carried: a carried thing of opacity 0.7 goes to Fading, yet
        // still casts, as that takes only more than 0.5.
        if (isSeen)
            (model.Tint.A < 1 ? Fading : IsCarriedInSight(model.Object) ? InSight : Solid).Things.Add(meshes.Of(mesh), instance);
        if (casts)
            Casters.Things.Add(meshes.ShadowOf(mesh), instance);
    }

    void Add(PersonView person, Lighting lighting)
    {
        if (person.Body is not { } body || person.Tint.A <= 0 || !Layers.IsSeen(person.Object))
            return;
        Matrix4x4 place = person.Object.WorldMatrix;
        Bounds bounds = body.Bounds.Transformed(place).Grown(Gesture);
        bool isSeen = lighting.Seen.Sees(bounds);
        // ShadowMap.Takes isn't asked here, so a person of opacity 0.3 still casts a shadow where
        // a model would not.
        bool casts = person.CastsShadow && lighting.FromSun.Sees(bounds);
        if (!isSeen && !casts)
            return;

        // The row is taken only after the tests above, so people out of both views cost none. Body
        // and clothes share this one instance, and with it the same pose.
        var instance = new Instance(place, person.Tint, person: people.Add(person));
        if (isSeen && person.CastsShadow)
            Solid.Things.Add(meshes.Of(FootShade.Mesh), new Instance(place, Color.White.WithAlpha(person.Tint.A)));
        if (person.StaysInSight)
            inSight.Add(person.Object.Parent ?? person.Object);     // what he carries hangs beside his looks
        Add(body);
        foreach (Mesh worn in person.Worn)
            Add(worn);

        // Sorts the body and each worn mesh by the same answers, so that a person is never split
        // between lists.
        void Add(Mesh mesh)
        {
            if (isSeen)
                (person.Tint.A < 1 ? Fading : person.StaysInSight ? InSight : Solid).People.Add(meshes.Of(mesh), instance);
            if (casts)
                Casters.People.Add(meshes.ShadowOf(mesh), instance);
        }
    }

    /// <summary>
    /// Asked only for opaque models in view. With no carriers the answer is false, and the model
    /// goes to Solid.
    /// </summary>
    bool IsCarriedInSight(SceneObject thing)
    {
        foreach (SceneObject carrier in inSight)
        {
            if (thing.IsWithin(carrier))
                return true;
        }

        return false;
    }

    /// <summary>
    /// Each particle is tested and sorted by itself, so one system may fill both Fading and Solid.
    /// None goes to Casters.
    /// </summary>
    void Add(ParticleSystem system, Lighting lighting)
    {
        if (!system.IsInWorld || !Layers.IsSeen(system.Object) || system.Recipe?.Mesh is not { } path || Assets.Get<Mesh>(path) is not { } mesh)
            return;
        foreach (ref readonly Particle particle in system.Particles)
        {
            if (lighting.Seen.Sees(particle.Position, particle.Size))
                (particle.Color.A < 1 ? Fading : Solid).Things.Add(meshes.Of(mesh), new Instance(particle.Place, particle.Color, system.Recipe.Glow));
        }
    }

    /// <summary>
    /// The vertices already stand at their places in the world with their tints mixed in, hence
    /// Instance.InPlace. The group is tested as a whole: one corner in view draws all of it.
    /// </summary>
    void Add(StillGroup group, Lighting lighting)
    {
        if (group.Mesh is not { } mesh)
            return;
        if (lighting.Seen.Sees(group.Bounds))
            Solid.Things.Add(mesh, Instance.InPlace);
        if (group.Shadow is { } shadow && lighting.FromSun.Sees(group.Bounds))
            Casters.Things.Add(shadow, Instance.InPlace);
    }
}
