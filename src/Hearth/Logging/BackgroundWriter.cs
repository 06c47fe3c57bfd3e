using System.Text;

namespace Hearth;

/// <summary>
/// Passes texts on with a thread of its own. A terminal may pause its output, and a pipe may have nobody who reads it:
/// whoever writes here never waits for them.
/// </summary>
public sealed class BackgroundWriter : TextWriter
{
    readonly TextWriter target;
    readonly int mostWaiting;
    readonly StringBuilder waiting = new();
    readonly ManualResetEventSlim isThrough = new(initialState: true);

    /// <param name="target">Where the texts go.</param>
    /// <param name="mostWaiting">In characters. What comes on top of them is dropped.</param>
    public BackgroundWriter(Stream target, int mostWaiting = int.MaxValue)
    {
        this.target = new StreamWriter(target, Encoding);
        this.mostWaiting = mostWaiting;
        new Thread(PassOn) { IsBackground = true }.Start();
    }

    /// <summary>Why texts could not be passed on. Whoever needs them to arrive looks here; nobody else is told.</summary>
    public Exception? Failure { get; private set; }

    public override Encoding Encoding { get; } = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value)
    {
        lock (waiting)
        {
            if (waiting.Length >= mostWaiting)
                return;
            waiting.Append(value);
            isThrough.Reset();
            Monitor.Pulse(waiting);
        }
    }

    /// <summary>Waits until everything has been passed on. False when that takes longer than the given time.</summary>
    public bool Finish(TimeSpan patience) => isThrough.Wait(patience);

    void PassOn()
    {
        while (true)
        {
            string text = TakeWaiting();
            try
            {
                target.Write(text);
                target.Flush();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // The terminal is gone, as at logout, or the disk is full: the game must still get to its last save.
                Failure = failure;
            }
        }
    }

    string TakeWaiting()
    {
        lock (waiting)
        {
            while (waiting.Length == 0)
            {
                isThrough.Set();
                Monitor.Wait(waiting);
            }

            string text = waiting.ToString();
            waiting.Clear();
            return text;
        }
    }
}
