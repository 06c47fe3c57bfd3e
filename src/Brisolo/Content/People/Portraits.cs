namespace Brisolo.Content;

/// <summary>People as still models: for icons, and to be looked at in the gallery.</summary>
static class Portraits
{
    const int Guests = 12;

    static readonly Matrix4x4 TowardsCamera = Matrix4x4.CreateFromQuaternion(Turns.FromAngles(0, 205, 0));

    // Photos are taken from above. Who leans back this far looks straight into the lens.
    static readonly Matrix4x4 LeaningBack =
        Matrix4x4.CreateFromQuaternion(Turns.FromAngles(0, -12, 0)) * Matrix4x4.CreateFromQuaternion(Turns.FromAngles(-32, 225, 0));

    /// <summary>For a photo that shows the face under any hat.</summary>
    internal static Mesh FacingViewer(PersonLook look) => Stand(look, PersonClips.Idle, LeaningBack);

    internal static void Define()
    {
        Add("Cook", 0, () => Wardrobe.Cook, PersonClips.Idle);
        foreach ((int index, PersonLook outfit) in Outfits.All.Index())
            Assets.Define($"{Models.Folder}Outfit{index + 1:00}", () => Stand(outfit, PersonClips.Idle, Matrix4x4.Identity));
        Add("Worker", 1, () => Wardrobe.Worker(Palette.Coral), PersonClips.Wave);
        Add("Vip", 2, Wardrobe.Vip, PersonClips.Idle);
        AddSpeaker(DirectionCharacterType.EstateAgent, Visitors.EstateAgent);
        AddSpeaker(DirectionCharacterType.Delivery, Visitors.Rider);
        AddSpeaker(DirectionCharacterType.Streamer, Visitors.Streamer);
        for (int number = 1; number <= Guests; number++)
            Add("Guest" + number, 2 + number, Wardrobe.Guest, number % 4 == 0 ? PersonClips.Cheer : PersonClips.Idle);
    }

    static void AddSpeaker(DirectionCharacterType who, PersonLook look) =>
        Pictures.Add($"Portrait{who}", () => Picture.OfModel(() => FacingViewer(look)).Cropped());

    // A picture of somebody must not change who comes through the door next.
    static void Add(string name, int seed, Func<PersonLook> choose, Clip clip) =>
        Assets.Define(Models.Folder + name, () => Stand(Dice.Apart(seed, choose), clip, TowardsCamera));

    /// <summary>One mesh of a person who holds still, with everything that is worn, in its own colours.</summary>
    static Mesh Stand(PersonLook look, Clip clip, Matrix4x4 turn)
    {
        var view = new PersonView();
        look.Dress(view, isCloseUp: true);
        var pose = new Pose(PersonRig.Rig);
        clip(0.5f, pose);
        var skin = new Matrix4x4[PersonRig.Rig.Bones.Count];
        pose.WriteSkin(skin);
        for (int bone = 0; bone < skin.Length; bone++)
            skin[bone] *= turn;

        var vertices = new List<MeshVertex>();
        var indices = new List<int>();
        foreach (Mesh part in view.Worn.Prepend(view.Body!))
        {
            int first = vertices.Count;
            indices.AddRange(part.Indices.Select(index => index + first));
            vertices.AddRange(part.Vertices.Select(corner => Settle(corner, skin[corner.Bone], view.Dyes)));
        }

        return new Mesh([.. vertices], [.. indices]);
    }

    static MeshVertex Settle(MeshVertex corner, Matrix4x4 bone, Color[] dyes) => new(
        Vector3.Transform(corner.Position, bone),
        Vector3.TransformNormal(corner.Normal, bone) is var normal && normal.LengthSquared() > 0 ? Vector3.Normalize(normal) : Vector3.UnitY,
        corner.Dye == 0 ? corner.Color : dyes[corner.Dye].ToBytes(),
        Bone: 0,
        Dye: 0);
}
