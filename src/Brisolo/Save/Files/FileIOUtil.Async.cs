using Vantrel.Util;

namespace Brisolo.Game.Util;

/// <summary>
/// For whoever must know when a text has reached the disk. No save makes the game wait: <see cref="Storage"/> writes on a
/// thread of its own, where a newer text of a file takes the place of one that still waits.
/// </summary>
public static partial class FileIOUtil
{
    public static void SaveAsync(string fileName, string data, bool useEncodeFileName = true, bool useEncodeData = true) =>
        _ = SaveDataAsync(fileName, data, useEncodeFileName, useEncodeData);

    /// <summary>Ends once this text or a newer one is written, and fails when the disk refuses. Frames must pass for that: never block on it.</summary>
    public static Task SaveDataAsync(string fileName, string data, bool useEncodeFileName = true, bool useEncodeData = true)
    {
        if (!Write(nameof(SaveDataAsync), fileName, data, useEncodeFileName, useEncodeData))
            return Task.CompletedTask;
        string name = EncodedFiles.StoredName(fileName, useEncodeFileName);
        return WaitWhileCancelable(() => Storage.IsUnwritten(name) && !Storage.IsRefused, CancellationToken.None).ContinueWith(
            _ =>
            {
                if (Storage.IsUnwritten(name))
                    throw new IOException($"{fileName} can't be written now.");
            },
            TaskContinuationOptions.ExecuteSynchronously);
    }

    /// <summary>Asks once in every frame, the first time at once. A wait that is over counts before one that is cancelled.</summary>
    public static Task WaitWhileCancelable(Func<bool> predicate, CancellationToken token)
    {
        var end = new TaskCompletionSource();
        UpdateService.AddJob(Ask());
        return end.Task;

        async Steps Ask()
        {
            while (predicate())
            {
                if (token.IsCancellationRequested && end.TrySetCanceled(token))
                    return;
                await Wait.NextFrame;
            }

            end.SetResult();
        }
    }
}
