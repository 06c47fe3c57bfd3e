namespace Brisolo;

/// <summary>The scene's table of texts. Keys pass through it, so that a scene could show other words for some of them.</summary>
public sealed class StringManager : Singleton<StringManager>
{
    public string ChangeKey(string id) => id;

    protected override void OnWake() => Singletons.stringManager = Instance;
}
