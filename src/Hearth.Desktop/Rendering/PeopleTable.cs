using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>
/// A texture with a row for each person who is drawn: first the wearer's colours, then the bones. With it, all who
/// wear the same hat have it drawn by one call, each in an own colour and pose.
/// </summary>
sealed unsafe class PeopleTable : IDisposable
{
    const int ColorCells = PersonView.DyeCount + 1;
    const int MostBones = 39;
    const int Width = ColorCells + (3 * MostBones);      // cells of four numbers; a bone takes three

    readonly Matrix4x4[] skin = new Matrix4x4[MostBones];
    Vector4[] cells = new Vector4[64 * Width];
    int height;
    int count;

    internal uint Texture { get; private set; }

    internal void Clear() => count = 0;

    /// <summary>Writes a person down and gives the row.</summary>
    internal int Add(PersonView person)
    {
        if ((count + 1) * Width > cells.Length)
            Array.Resize(ref cells, 2 * cells.Length);
        Span<Vector4> row = cells.AsSpan(count * Width, Width);
        for (int i = 0; i < ColorCells; i++)
            row[i] = new Vector4(person.Dyes[i].R, person.Dyes[i].G, person.Dyes[i].B, 1);

        if (person.TakePose() is { } pose)
            pose.WriteSkin(skin);
        else
            Array.Fill(skin, Matrix4x4.Identity);
        for (int i = 0; i < MostBones; i++)
        {
            ref readonly Matrix4x4 bone = ref skin[i];
            int at = ColorCells + (3 * i);
            row[at] = new Vector4(bone.M11, bone.M21, bone.M31, bone.M41);
            row[at + 1] = new Vector4(bone.M12, bone.M22, bone.M32, bone.M42);
            row[at + 2] = new Vector4(bone.M13, bone.M23, bone.M33, bone.M43);
        }

        return count++;
    }

    internal void Upload()
    {
        fixed (Vector4* first = cells)
        {
            if (height * Width < cells.Length)
            {
                Dispose();
                height = cells.Length / Width;
                Texture = Rlgl.LoadTexture(first, Width, height, PixelFormat.UncompressedR32G32B32A32, 1);
            }
            else if (count > 0)
            {
                Rlgl.UpdateTexture(Texture, 0, 0, Width, count, PixelFormat.UncompressedR32G32B32A32, first);
            }
        }
    }

    public void Dispose()
    {
        if (Texture != 0)
            Rlgl.UnloadTexture(Texture);
    }
}
