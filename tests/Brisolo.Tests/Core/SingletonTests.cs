namespace Brisolo.Tests.Core;

public class SingletonTests
{
    [Fact]
    public void A_manager_is_found_again_after_the_first_one_is_gone()
    {
        GameLoop.Reset();
        Assert.Null(Bell.Instance);

        var first = new SceneObject("First").Add<Bell>();
        var second = new SceneObject("Second").Add<Bell>();
        Assert.Equal(first, Bell.Instance);

        first.Object.Destroy();
        Assert.Equal(second, Bell.Instance);
    }

    sealed class Bell : Singleton<Bell>;
}
