namespace Hearth;

/// <summary>Where the object stands: its pose below its parent, and the pose in the world that follows from it.</summary>
public sealed partial class SceneObject
{
    static int newestPose;

    Vector3 position;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    bool hasMoved = true;

    public Vector3 LocalPosition
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Quaternion.Identity;

    public Vector3 LocalScale
    {
        get;
        set
        {
            field = value;
            MarkMoved();
        }
    } = Vector3.One;

    public Vector3 Position
    {
        get
        {
            Settle();
            return position;
        }

        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get
        {
            Settle();
            return rotation;
        }

        set => LocalRotation = Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * value : value;
    }

    /// <summary>The size in the world. Only the local size can be set.</summary>
    public Vector3 Scale
    {
        get
        {
            Settle();
            return scale;
        }
    }

    /// <summary>Degrees around x, y and z below the parent, each from 0 up to 360.</summary>
    public Vector3 LocalAngles
    {
        get => Turns.ToAngles(LocalRotation);
        set => LocalRotation = Turns.FromAngles(value);
    }

    public Vector3 Angles
    {
        get => Turns.ToAngles(Rotation);
        set => Rotation = Turns.FromAngles(value);
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>New whenever the object's place in the world changes, and like no other's: cheap to compare for whoever caches it.</summary>
    public int PoseVersion { get; private set; }

    public Matrix4x4 WorldMatrix =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    /// <summary>A point given in this object's space, in the world.</summary>
    public Vector3 ToWorld(Vector3 local)
    {
        Settle();
        return position + Vector3.Transform(local * scale, rotation);
    }

    /// <summary>A point of the world, in this object's space.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        Settle();
        Vector3 turned = Vector3.Transform(world - position, Quaternion.Inverse(rotation));
        return new Vector3(Divide(turned.X, scale.X), Divide(turned.Y, scale.Y), Divide(turned.Z, scale.Z));
    }

    void SetWorldPose(Vector3 worldPosition, Quaternion worldRotation, Vector3 worldScale)
    {
        Vector3 above = Parent?.Scale ?? Vector3.One;
        LocalScale = new Vector3(Divide(worldScale.X, above.X), Divide(worldScale.Y, above.Y), Divide(worldScale.Z, above.Z));
        Rotation = worldRotation;
        Position = worldPosition;
    }

    void MarkMoved()
    {
        PoseVersion = ++newestPose;
        if (hasMoved)
            return;
        hasMoved = true;
        foreach (SceneObject child in children)
            child.MarkMoved();
    }

    void Settle()
    {
        if (!hasMoved)
            return;
        hasMoved = false;
        if (Parent is { } parent)
        {
            position = parent.ToWorld(LocalPosition);
            rotation = parent.rotation * LocalRotation;
            scale = parent.scale * LocalScale;
        }
        else
        {
            position = LocalPosition;
            rotation = LocalRotation;
            scale = LocalScale;
        }
    }

    // An object squeezed to nothing has no inside: its points all lie at the centre.
    static float Divide(float value, float by) => by == 0 ? 0 : value / by;
}
