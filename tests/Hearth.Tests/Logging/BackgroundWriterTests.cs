/*
 * Checks that BackgroundWriter neither holds up its caller nor gives up when its stream blocks or
 * fails. The nested Terminal stands in for such a stream: its writes wait until GoesOn is set and
 * throw while IsGone is true.
 */
using System.Text;

namespace Hearth.Tests;

public class BackgroundWriterTests
{
    static readonly TimeSpan Long = TimeSpan.FromSeconds(30);

    readonly Terminal terminal = new();

    [Fact]
    public void A_terminal_that_pauses_holds_nobody_up_and_gets_every_line_when_it_goes_on()
    {
        var writer = new BackgroundWriter(terminal) { NewLine = "\n" };

        string[] lines = [.. Enumerable.Range(0, 100).Select(static i => $"第{i}位客人")];
        // A write on the calling thread would wait here for ever, since this same thread opens the
        // terminal further down.
        Array.ForEach(lines, writer.WriteLine);
        Assert.False(writer.Finish(TimeSpan.Zero));

        terminal.GoesOn.Set();
        Assert.True(writer.Finish(Long));
        Assert.Equal(lines, Encoding.UTF8.GetString(terminal.ToArray()).TrimEnd('\n').Split('\n'));
    }

    [Fact]
    public void A_terminal_that_is_closed_costs_no_more_than_its_own_lines()
    {
        var writer = new BackgroundWriter(terminal);
        writer.WriteLine("nobody reads this");
        // This must be set before the terminal goes on, or the waiting write could still succeed.
        terminal.IsGone = true;
        terminal.GoesOn.Set();
        // Waiting here makes sure that the first line has failed before the terminal comes back.
        Assert.True(writer.Finish(Long));

        terminal.IsGone = false;
        writer.Write("somebody reads this");
        Assert.True(writer.Finish(Long));
        Assert.Equal("somebody reads this"u8, terminal.ToArray());
    }

    sealed class Terminal : MemoryStream
    {
        public ManualResetEventSlim GoesOn { get; } = new();

        public bool IsGone { get; set; }

        public override void Write(byte[] buffer, int offset, int count)
        {
            GoesOn.Wait();
            if (IsGone)
                throw new IOException("The terminal is gone.");
            base.Write(buffer, offset, count);
        }
    }
}
