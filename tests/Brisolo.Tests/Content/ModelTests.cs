/*
 * Goes through the registered meshes and asserts that each has indices and that no corner's
 * position or normal holds a NaN or an infinity.
 */
using Brisolo.Content;

namespace Brisolo.Tests;

public class ModelTests
{
    [Fact]
    public void Every_model_can_be_drawn()
    {
        GameLoop.Reset();
        AllContent.Define();

        Assert.All(Assets.PathsOf<Mesh>(), path =>
        {
            Mesh mesh = Assets.Get<Mesh>(path)!;
            Assert.NotEmpty(mesh.Indices);
            Assert.All(mesh.Vertices, corner => Assert.True(float.IsFinite((corner.Position + corner.Normal).Length()), "A corner has no place."));
        });
    }
}
