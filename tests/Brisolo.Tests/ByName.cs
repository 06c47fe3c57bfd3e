using Brisolo.Scripting;

namespace Brisolo.Tests;

/// <summary>Finds and presses buttons by their names. No time passes.</summary>
static class ByName
{
    /// <summary>The names of all that a player could press now.</summary>
    public static string[] Pressable => [.. Controls.Pressable().Select(static control => control.Name)];

    /// <summary>The button of that name, also when it is covered or scrolled away.</summary>
    public static Button? Find(string name) => Scenes.FindAll<Button>().Find(button => button.Object.Name == name);

    /// <summary>Fails unless a player could press it now.</summary>
    public static void Press(string name) => Assert.Single(Controls.Pressable(), control => control.Name == name).Get<Button>()!.Click();
}
