using System.Net;
using System.Net.Http.Headers;

namespace Zt;

/// <summary>What a file still lacks of its whole length. Only those very bytes ever get into it.</summary>
public sealed class FileRest(string path, long totalLength, CancellationToken stop)
{
    const int ChunkBytes = 1 << 16;

    long have = File.Exists(path) ? new FileInfo(path).Length : 0;

    /// <summary>How long the file is. It grows on another thread.</summary>
    public long Have => Volatile.Read(ref have);

    internal RangeHeaderValue Range => new(Have, totalLength);

    internal async System.Threading.Tasks.Task Take(HttpResponseMessage response)
    {
        // Before the file is opened, which may empty it.
        stop.ThrowIfCancellationRequested();

        // A server that knows no ranges sends the whole file.
        long? from = response.StatusCode == HttpStatusCode.OK ? 0 : response.Content.Headers.ContentRange?.From;
        if (from != 0 && from != Have)
            throw new InvalidDataException("The answer is another part of the file.");

        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = new FileStream(path, from == 0 ? FileMode.Create : FileMode.Append);
        using Stream body = await response.Content.ReadAsStreamAsync(stop).ConfigureAwait(false);
        byte[] chunk = new byte[ChunkBytes];
        int read;
        do
        {
            read = await body.ReadAsync(chunk.AsMemory(0, (int)Math.Min(ChunkBytes, totalLength - file.Length)), stop).ConfigureAwait(false);
            file.Write(chunk, 0, read);
            Volatile.Write(ref have, file.Length);
        }
        while (read > 0 && Have < totalLength);
    }
}
