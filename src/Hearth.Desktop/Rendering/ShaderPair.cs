/*
 * Builds two programs from the same shader files, the second with PEOPLE defined, and draws each
 * half of a draw list with the program that fits it.
 */
namespace Hearth.Desktop;

/// <summary>One kind of shading, in a form for things and one for people.</summary>
sealed class ShaderPair(string name, params string[] switches) : IDisposable
{
    readonly ShaderProgram things = new(["place.glsl", name + ".vert"], name + ".frag", switches);
    readonly ShaderProgram people = new(["place.glsl", name + ".vert"], name + ".frag", [.. switches, "PEOPLE"]);

    internal void Draw(DrawList list, MeshParts parts, Lighting lighting)
    {
        Draw(things, list.Things, parts, lighting);
        Draw(people, list.People, parts, lighting);
    }

    internal void DrawPeople(DrawList list, MeshParts parts, Lighting lighting) => Draw(people, list.People, parts, lighting);

    public void Dispose()
    {
        things.Dispose();
        people.Dispose();
    }

    static void Draw(ShaderProgram shader, ModelBatches batches, MeshParts parts, Lighting lighting)
    {
        // Without instances, neither the program nor the lighting needs to be set.
        if (batches.IsEmpty)
            return;
        // Must come before Tell, because OpenGL writes settings into the program in use.
        shader.Use();
        lighting.Tell(shader);
        batches.Draw(parts);
    }
}
