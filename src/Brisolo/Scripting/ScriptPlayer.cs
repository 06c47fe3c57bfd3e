using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brisolo.Scripting;

/// <summary>
/// Plays the game by a script, one command a line, and answers in JSON, one object a line. It is asked before every
/// frame, and gives way whenever a command needs time to pass.
/// </summary>
public sealed class ScriptPlayer(TextReader script, TextWriter answers, ScriptCommands commands)
{
    static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    IEnumerator<JsonObject?>? running;
    int line;

    public bool HasFailed { get; private set; }

    /// <summary>Does what the script says up to the next frame. False when there is no more to do.</summary>
    public bool Advance()
    {
        try
        {
            while (!commands.IsLeaving && (running != null || BeginNextLine()))
            {
                if (!running!.MoveNext())
                    running = null;
                else if (running.Current is { } answer)
                    Answer(answer);
                else
                    return true;
            }
        }
        catch (Exception failure)
        {
            Fail(failure);
        }

        return false;
    }

    bool BeginNextLine()
    {
        while (script.ReadLine() is { } text)
        {
            line++;
            var words = new ScriptLine(text);
            if (words.IsEmpty)
                continue;
            running = commands.Begin(words);
            return true;
        }

        return false;
    }

    void Fail(Exception failure)
    {
        HasFailed = true;
        if (failure is not ScriptError)
            Log.Error($"Line {line} of the script: ", failure);
        Answer(new JsonObject { ["error"] = failure.Message, ["line"] = line });
    }

    void Answer(JsonObject answer) => answers.WriteLine(answer.ToJsonString(Plain));
}
