using Zt;

namespace Rv;

/// <summary>Downloads files into the player's folder "Downloads", going on where an earlier run stopped. Each path is tried once in a run.</summary>
public sealed class WebDownload : SingletonComponent<WebDownload>
{
    readonly List<Downloader> downList = [];

    /// <summary>Null for a name that leads out of the folder.</summary>
    public static string? FileOf(string savePath)
    {
        string folder = Storage.PathOf("Downloads") + Path.DirectorySeparatorChar;
        return Path.GetFullPath(savePath, folder) is var file && file.StartsWith(folder, StringComparison.Ordinal) ? file : null;
    }

    /// <param name="callBack">Called only when the file is whole.</param>
    public void Download(string? url, string? savePath, Action? callBack)
    {
        string what = $"{savePath} from {url?.Split('?')[0]}";
        if (string.IsNullOrWhiteSpace(url) || string.IsNullOrWhiteSpace(savePath) || FileOf(savePath) is not { } file)
        {
            Log.Warning("ERROR: 无效的地址：" + what);
        }
        else if (GetDownloader(savePath) != null)
        {
            Log.Warning("WARN: 正在下载文件：" + what);
        }
        else
        {
            downList.Add(new Downloader(savePath));
            StartRoutine(downList[^1].Run(url, file, callBack));
        }
    }

    public void Stop(string savePath) => GetDownloader(savePath)?.Stop();

    public Downloader? GetDownloader(string savePath) => downList.Find(download => download.savePath == savePath);

    protected override void OnDestroy() => downList.ForEach(static download => download.Stop());

    /// <summary>One download. If it fails or is stopped, the file keeps what has come.</summary>
    public sealed class Downloader(string path)
    {
        readonly CancellationTokenSource stopping = new();

        public string savePath => path;

        public long totalLength { get; private set; }

        public float progress { get; private set; }

        public bool isDone { get; private set; }

        /// <summary>It was stopped, or has failed.</summary>
        public bool isStop => stopping.IsCancellationRequested;

        internal void Stop() => stopping.Cancel();

        internal async Steps Run(string url, string file, Action? callBack)
        {
            var request = WebRequest.Head(url);
            await Wait.Until(() => request.IsDone);
            if (request is { Error: null, ContentLength: > 0 })
            {
                totalLength = request.ContentLength.Value;
                var rest = new FileRest(file, totalLength, stopping.Token);
                if (rest.Have < totalLength && !isStop)
                    request = WebRequest.GetRest(url, rest);
                for (; !request.IsDone; progress = (float)rest.Have / totalLength)
                    await Wait.NextFrame;
                isDone = rest.Have >= totalLength;
            }

            if (isDone)
            {
                progress = 1;
                callBack?.Invoke();
            }
            else if (!isStop)
            {
                Stop();
                Log.Warning($"{savePath} can't be downloaded from {request.UrlWithoutQuery}: {request.Error ?? "its length is wrong"}");
            }
        }
    }
}
