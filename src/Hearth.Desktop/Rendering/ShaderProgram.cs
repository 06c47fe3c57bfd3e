using System.Text;
using Raylib_cs;

namespace Hearth.Desktop;

/// <summary>A pair of shaders from the folder Shaders, with its settings by name.</summary>
sealed unsafe class ShaderProgram : IDisposable
{
    readonly Dictionary<string, int> places = [];
    readonly uint id;

    /// <param name="vertexFiles">Parts of the first shader, in their order; <paramref name="switches"/> are defined for both.</param>
    internal ShaderProgram(string[] vertexFiles, string fragmentFile, params string[] switches)
    {
        fixed (byte* vertex = Assemble(vertexFiles, switches), fragment = Assemble([fragmentFile], switches))
            id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        if (id == 0 || id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException($"The graphics card does not take the shader {fragmentFile}.");
    }

    internal void Use() => Rlgl.EnableShader(id);

    internal void Set(string name, int value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Int, 1);

    internal void Set(string name, float value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Float, 1);

    internal void Set(string name, Vector2 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    internal void Set(string name, Vector3 value) => Rlgl.SetUniform(PlaceOf(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    // The library takes a matrix by columns, ours hold it by rows.
    internal void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(PlaceOf(name), Matrix4x4.Transpose(value));

    /// <summary>Binds a texture to a slot and names it to the shader.</summary>
    internal void SetTexture(string name, int slot, uint texture)
    {
        Set(name, slot);
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(id);

    int PlaceOf(string name)
    {
        if (!places.TryGetValue(name, out int place))
        {
            fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
                places[name] = place = Rlgl.GetLocationUniform(id, (sbyte*)text);
        }

        return place;
    }

    static byte[] Assemble(string[] files, string[] switches)
    {
        var text = new StringBuilder("#version 330\n");
        foreach (string name in switches)
            text.Append("#define ").Append(name).Append('\n');
        foreach (string file in files)
        {
            using var reader = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)!);
            text.Append("#line 1\n").Append(reader.ReadToEnd());
        }

        return Encoding.ASCII.GetBytes(text.Append('\0').ToString());
    }
}
