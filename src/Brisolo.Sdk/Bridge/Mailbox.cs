using System.Reflection;

namespace Zt;

/// <summary>Delivers the messages of the other side. Never within the call that caused them: on a phone they come from another thread.</summary>
sealed class Mailbox : Component
{
    static Mailbox? box;

    public static void Post(string objectName, string method, string text)
    {
        if (!box.Exists())
        {
            box = new SceneObject(nameof(Mailbox)).Add<Mailbox>();
            box.Object.KeepAcrossScenes();
        }

        box.StartRoutine(Deliver(objectName, method, text));
    }

    static async Steps Deliver(string objectName, string method, string text)
    {
        await Wait.NextFrame;
        IPlatformCalls? manager = Scenes.Roots.FirstOrDefault(root => root.Name == objectName)?.Get<IPlatformCalls>();
        if (manager?.GetType().GetMethod(method, [typeof(string)]) is { } receiver)
            receiver.Invoke(manager, BindingFlags.DoNotWrapExceptions, binder: null, [text], culture: null);
        else
            Log.Warning($"Nobody takes the message {method} to {objectName}.");
    }
}
