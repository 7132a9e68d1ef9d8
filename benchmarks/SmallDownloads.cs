/*
 * Serves 500 files of 4 KB from a local server and times fetching them all through Downloader
 * against plain HttpClient requests. FetchThroughDownloader has to step the main loop itself until
 * the downloads are done, whereas FetchBare simply blocks. Run passes when the best of five rounds
 * is at most twice the bare one.
 */
using Korvane.Engine;
using Korvane.Services;
using Thandry.Services.Assets;

namespace Korvane.Benchmarks;

/// <summary>
/// 500 small files through the downloader, with frames at their real pace, against the same requests with nothing around them.
/// </summary>
static class SmallDownloads
{
    const int Files = 500;
    const int Rounds = 5;
    const double Target = 2;

    public static bool Run()
    {
        MainLoop.Start();
        var content = Directory.CreateDirectory(DataFolder.PathOf("server")).FullName;
        // The names 0 to 499 are the paths that both sides request, and 4096 is the size that the
        // downloader is told below.
        for (var i = 0; i < Files; i++)
            File.WriteAllBytes(Path.Combine(content, $"{i}"), new byte[4096]);
        using var services = new LocalServices(new(DataFolder.PathOf("save"), content));
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });

        var (ours, bare) = Stopwatches.Best(Rounds, () => FetchThroughDownloader(services.Url), () => FetchBare(client, services.Url));
        Console.WriteLine($"Downloading {Files} files: {ours / bare:F2} times the bare requests (at most {Target}); "
            + $"{ours:F0} ms, where a frame for each file would be {Files * Headless.FrameSeconds * 1000:F0} ms");
        return ours / bare <= Target;
    }

    static void FetchBare(HttpClient client, string url)
    {
        // A new random folder for each round, so that no round meets the files of an earlier one.
        var target = Directory.CreateDirectory(DataFolder.PathOf(Path.GetRandomFileName())).FullName;
        // As many requests at once as the downloader allows itself, so that parallelism does not
        // decide the ratio.
        var parallel = new ParallelOptions { MaxDegreeOfParallelism = Downloader.MaxParallels };
        Parallel.ForAsync(0, Files, parallel, async (i, token) =>
            File.WriteAllBytes(Path.Combine(target, $"{i}"), await client.GetByteArrayAsync($"{url}/{i}", token))).Wait();
    }

    static void FetchThroughDownloader(string url)
    {
        var folder = Path.GetRandomFileName();
        var all = Downloader.Create(Enumerable.Range(0, Files).Select(i => Downloader.Create(url + "/", $"{folder}/{i}", $"{i}", 4096, 0)));
        while (all.KeepWaiting)
        {
            // Sleeping a frame's length before each step keeps the real pace; without it the loop
            // would spin through frames faster than a game does.
            Thread.Sleep(TimeSpan.FromSeconds(Headless.FrameSeconds));
            MainLoop.Step(Headless.FrameSeconds);
        }
    }
}
