namespace Brisolo.Tests;

/// <summary>What the camera sees of the floor between all that stands on it.</summary>
sealed class Sight(IEnumerable<ModelView> models)
{
    const int Steps = 5;

    readonly Vector3 toCamera = -Vector3.Transform(Vector3.UnitZ, Turns.FromAngles(Balloons.FacingCamera));
    readonly (ModelView Model, Bounds Bounds)[] things =
        [.. models.Where(static model => model.Mesh != null).Select(static model => (model, model.Mesh!.Bounds.Transformed(model.Object.WorldMatrix)))];

    /// <summary>How much of a square on the floor is hidden, from 0 to 1.</summary>
    public float HiddenShare(Vector3 middle, float width)
    {
        IEnumerable<float> across = Enumerable.Range(0, Steps).Select(step => (((step + 0.5f) / Steps) - 0.5f) * width);
        return across.SelectMany(x => across.Select(z => middle + new Vector3(x, 0.05f, z))).Count(IsHidden) / (float)(Steps * Steps);
    }

    /// <summary>What the player sees where a point of the world lies in the picture, however near or far that point is.</summary>
    public SceneObject? ShownAt(Vector3 point)
    {
        const float Depth = 100;        // metres: behind all that stands there
        Vector3 behind = point - (toCamera * Depth);
        return things.Where(thing => Passes(behind, thing.Bounds)).Select(thing => (thing.Model.Object, Distance: Hit(behind, thing.Model)))
            .Where(static hit => hit.Distance != null).OrderByDescending(static hit => hit.Distance).FirstOrDefault().Object;
    }

    bool IsHidden(Vector3 point) => Array.Exists(things, thing => Passes(point, thing.Bounds) && Hit(point, thing.Model) != null);

    bool Passes(Vector3 point, Bounds box)
    {
        (Vector3 one, Vector3 other) = ((box.Min - point) / toCamera, (box.Max - point) / toCamera);
        (Vector3 enter, Vector3 leave) = (Vector3.Min(one, other), Vector3.Max(one, other));
        float end = Math.Min(leave.X, Math.Min(leave.Y, leave.Z));
        return end > 0 && Math.Max(enter.X, Math.Max(enter.Y, enter.Z)) <= end;
    }

    /// <summary>How far it is to the model's last face on the way to the camera.</summary>
    float? Hit(Vector3 point, ModelView model)
    {
        Matrix4x4.Invert(model.Object.WorldMatrix, out Matrix4x4 toModel);
        (Vector3 from, Vector3 way) = (Vector3.Transform(point, toModel), Vector3.TransformNormal(toCamera, toModel));
        return model.Mesh!.Indices.Chunk(3).Max(corners =>
        {
            Vector3 corner = model.Mesh.Vertices[corners[0]].Position;
            Vector3 side = model.Mesh.Vertices[corners[1]].Position - corner;
            Vector3 otherSide = model.Mesh.Vertices[corners[2]].Position - corner;
            Vector3 across = Vector3.Cross(way, otherSide);
            Vector3 aside = Vector3.Cross(from - corner, side);
            float size = Vector3.Dot(side, across);
            float u = Vector3.Dot(from - corner, across) / size;
            float v = Vector3.Dot(way, aside) / size;
            float distance = Vector3.Dot(otherSide, aside) / size;
            return u >= 0 && v >= 0 && u + v <= 1 && distance > 0 ? distance : (float?)null;
        });
    }
}
