/*
 * Checks that Singleton hands out the first living instance and moves on when that one is
 * destroyed, and that the entries in Singletons are filled by a start and emptied by a reset.
 */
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

    [Fact]
    public void In_the_game_every_manager_has_entered_itself_and_none_outlasts_it()
    {
        System.Reflection.PropertyInfo[] entries = typeof(Singletons).GetProperties();
        Restaurant.Open();
        // Collects the names of the empty entries, so a failure says which manager is missing.
        Assert.Empty(entries.Where(static entry => entry.GetValue(null) == null).Select(static entry => entry.Name));

        Launcher.Reset();
        Assert.All(entries, static entry => Assert.Null(entry.GetValue(null)));
    }

    sealed class Bell : Singleton<Bell>;
}
