namespace Brisolo.Scripting;

/// <summary>What the plain player does in a window that he knows.</summary>
/// <param name="Choose">Names controls of the window, the best first. He presses the first that he can, or waits.</param>
public sealed record WindowHabit(Type Window, Func<Window, IEnumerable<string>> Choose)
{
    public static WindowHabit In<T>(params string[] buttons)
        where T : Window => new(typeof(T), _ => buttons);

    public static WindowHabit In<T>(Func<T, IEnumerable<string>> choose)
        where T : Window => new(typeof(T), window => choose((T)window));
}
