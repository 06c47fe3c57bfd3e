namespace Brisolo.Tests;

static class Keys
{
    /// <summary>Presses a key and lets it go, which takes two frames.</summary>
    public static void Tap(Key key)
    {
        Input.FeedKey(key, isDown: true);
        GameLoop.RunFrame();
        Input.FeedKey(key, isDown: false);
        GameLoop.RunFrame();
    }
}
