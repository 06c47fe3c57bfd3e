using System.Reflection;

namespace Zt;

/// <summary>
/// Delivers the messages of the other side once a frame. Never within the call that caused them: on a phone they come
/// from another thread.
/// </summary>
sealed class Mailbox : Component
{
    static Mailbox? box;

    readonly Queue<(string ObjectName, string Method, string Text)> posted = [];

    public static void Post(string objectName, string method, string text)
    {
        if (!box.Exists())
        {
            box = new SceneObject(nameof(Mailbox)).Add<Mailbox>();
            box.Object.KeepAcrossScenes();
            box.StartRoutine(box.DeliverAll());
        }

        box.posted.Enqueue((objectName, method, text));
    }

    // This routine is older than any that waits for an answer. So whoever has watched a video is paid in the frame in
    // which its card closes, and in the same save.
    async Steps DeliverAll()
    {
        while (true)
        {
            await Wait.NextFrame;
            for (int left = posted.Count; left > 0; left--)
                Deliver(posted.Dequeue());
        }
    }

    static void Deliver((string ObjectName, string Method, string Text) message)
    {
        IPlatformCalls? manager = Scenes.Roots.FirstOrDefault(root => root.Name == message.ObjectName)?.Get<IPlatformCalls>();
        if (manager?.GetType().GetMethod(message.Method, [typeof(string)]) is not { } receiver)
        {
            Log.Warning($"Nobody takes the message {message.Method} to {message.ObjectName}.");
            return;
        }

        try
        {
            receiver.Invoke(manager, BindingFlags.DoNotWrapExceptions, binder: null, [message.Text], culture: null);
        }
        catch (Exception failure)
        {
            Log.Error($"The message {message.Method} to {message.ObjectName}: ", failure);
        }
    }
}
