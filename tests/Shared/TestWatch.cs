using Xunit.Abstractions;
using Xunit.Sdk;

namespace Hearth.Tests;

/// <summary>
/// Stands by at every test, from before its constructor to after its Dispose. Each begins with all static state reset,
/// and fails on errors that it did not take from the <see cref="ErrorLog"/>: the game survives most exceptions, so
/// the log is the only place where they show.
/// </summary>
sealed partial class TestWatch(IMessageBus results) : IMessageBus
{
    const string FolderInMemory = "/dev/shm";

    static TestWatch()
    {
        Log.Written += ErrorLog.Note;

        // Every game saves, and no test should wait for the disk.
        if (Directory.Exists(FolderInMemory))
            Environment.SetEnvironmentVariable("TMPDIR", FolderInMemory);
    }

    public bool QueueMessage(IMessageSinkMessage message)
    {
        if (message is ITestStarting)
            StartAfresh();
        return results.QueueMessage(message is ITestResultMessage result ? Judge(result, ErrorLog.Take()) : message);
    }

    public void Dispose()
    {
    }

    static ITestResultMessage Judge(ITestResultMessage result, List<string> errors)
    {
        if (errors.Count == 0)
            return result;

        string complaint = $"Errors were logged that the test did not ask for:\n{string.Join('\n', errors.Distinct())}";
        return result is ITestFailed failed
            ? new TestFailed(
                result.Test, result.ExecutionTime, result.Output, failed.ExceptionTypes,
                [$"{failed.Messages[0]}\n{complaint}", .. failed.Messages[1..]], failed.StackTraces, failed.ExceptionParentIndices)
            : new TestFailed(result.Test, result.ExecutionTime, result.Output, new XunitException(complaint));
    }

    static void StartAfresh()
    {
        Patience.Longest = TimeSpan.Zero;
        GameLoop.Reset();
        Screen.Reset();
        ResetGame();
        ErrorLog.Take();
    }

    static partial void ResetGame();
}
