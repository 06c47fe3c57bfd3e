namespace Zt;

/// <summary>The one door from the game to the publisher's code. Answers that take time come back through <see cref="Java.SendMessage"/>.</summary>
public sealed class AndroidBridge : Singleton<AndroidBridge>
{
    public const string ClassName = "com.Orbeth.game.AndroidBridge";
    public const string FallbackClassName = "androidx.appcompat.app.nat.vm.AB";

    IJavaObject curActivity = null!;
    IJavaObject? androidBridgeClass;

    IJavaObject Callee => androidBridgeClass ?? curActivity;

    /// <summary>A copy, so that the other side never sees the game change a map.</summary>
    public static Dictionary<string, object?>? DicToMap<TValue>(IReadOnlyDictionary<string, TValue>? entries) =>
        entries?.ToDictionary(entry => entry.Key, entry => (object?)entry.Value);

    public void CallFun(string funName, params object?[] args) => Callee.Call(funName, args);

    /// <summary>No answer reads as false, 0 or an empty text.</summary>
    public T CallFun<T>(string funName, params object?[] args) => Callee.Call(funName, args) switch
    {
        null when "" is T empty => empty,
        null => default!,
        object answer => (T)answer,
    };

    public void CallActivityFun(string funName, params object?[] args) => curActivity.Call(funName, args);

    protected override void OnSingletonInit()
    {
        androidBridgeClass = Load(ClassName) ?? Load(FallbackClassName);
        curActivity = Java.Side.currentActivity ?? throw new InvalidOperationException("AndroidManger curActivity is null !");
    }

    static IJavaObject? Load(string className)
    {
        IJavaObject? found = Java.Side.FindClass(className);
        if (found == null)
            Log.Warning($"AndroidBridge:OnsingletonInit can't find '{className}'");
        return found;
    }
}
