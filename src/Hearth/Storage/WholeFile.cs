using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Hearth;

/// <summary>A file that is there whole or not at all. A save has a copy beside it, written right after it with the same text.</summary>
static class WholeFile
{
    const string NewEnding = ".new";
    const string CopyEnding = ".copy";
    const string DamagedEnding = ".damaged";
    const long MostBytes = 32 << 20;        // far more than any save has

    internal static string CopyOf(string path) => path + CopyEnding;

    internal static byte[] BytesOf(string text) => Encoding.UTF8.GetBytes(text);

    internal static void Write(string path, string text) => Write(path, BytesOf(text));

    /// <summary>
    /// Writes beside the old file, flushes, then takes its place. Whoever pulls the plug finds the state before or the
    /// state after, never half of it.
    /// </summary>
    internal static void Write(string path, byte[] bytes)
    {
        ReadOnlyMark.Overcome(path + NewEnding, () => WriteFlushed(path + NewEnding, bytes));
        Patience.Try(() => ReadOnlyMark.Overcome(path, () => File.Move(path + NewEnding, path, overwrite: true)));
    }

    internal static void Delete(string path) => ReadOnlyMark.Overcome(path, () => File.Delete(path));

    /// <summary>The file's text; null when there is none. It is only meant to be empty when its copy is empty too.</summary>
    internal static string? Read(string path)
    {
        if (LengthOf(path) is not { } length)
            return null;
        if (length > MostBytes)
            throw new InvalidDataException("It is far too large.");
        if (length == 0)
            return LengthOf(CopyOf(path)) > 0 ? throw new InvalidDataException("It is empty.") : "";
        return Open(path, static file =>
        {
            using var text = new StreamReader(file);
            return text.ReadToEnd();
        });
    }

    /// <summary>Two files with the same print hold the same. Null when there is nothing that could be a save.</summary>
    internal static UInt128? PrintOf(string path) =>
        LengthOf(path) is > 0 and <= MostBytes && Open(path, SHA256.HashData) is { } hash ? Print(hash) : null;

    internal static UInt128? PrintOf(byte[] bytes) => bytes.Length > 0 ? Print(SHA256.HashData(bytes)) : null;

    /// <summary>Gives a damaged file another name, and returns that; null when there is no such file.</summary>
    internal static string? SetAside(string path)
    {
        if (!File.Exists(path))
            return null;
        string aside = path + DamagedEnding;
        for (int number = 2; File.Exists(aside); number++)
            aside = path + DamagedEnding + number;
        File.Move(path, aside);
        return Path.GetFileName(aside);
    }

    /// <summary>
    /// Null when there is no such file. A pipe and a device have no length, which is as well: to open one may keep the
    /// game waiting for ever.
    /// </summary>
    static long? LengthOf(string path)
    {
        try
        {
            return ((FileInfo?)File.ResolveLinkTarget(path, returnFinalTarget: true) ?? new FileInfo(path)).Length;
        }
        catch (Exception failure) when (IsMissing(failure))
        {
            return null;
        }
    }

    /// <summary>Null when the file has gone since somebody asked for its length.</summary>
    static T? Open<T>(string path, Func<FileStream, T> read)
        where T : class => Patience.Try(() =>
    {
        try
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            return read(file);
        }
        catch (Exception failure) when (IsMissing(failure))
        {
            return null;
        }
    });

    static bool IsMissing(Exception failure) => failure is FileNotFoundException or DirectoryNotFoundException;

    static UInt128 Print(byte[] hash) => BinaryPrimitives.ReadUInt128LittleEndian(hash);

    static void WriteFlushed(string path, byte[] bytes)
    {
        try
        {
            File.Delete(path); // Whatever lies there, such as a link, is not to be written through.
            using var file = new FileStream(path, FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0);
            file.Write(bytes);
            file.Flush(flushToDisk: !Storage.IsFolderTemporary);
        }
        catch
        {
            File.Delete(path); // Half a file only takes up the room that is missing.
            throw;
        }
    }
}
