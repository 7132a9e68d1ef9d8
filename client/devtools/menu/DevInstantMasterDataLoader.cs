/*
 * Downloads a table pack over HTTP into a folder of its environment and reads it back from there.
 * Request checks its arguments, fetches and stores in a job, and reports the outcome from the
 * routine. GetBytes then reads the copy of the environment that Request was last given, so Request
 * has to come first. A reset of the main loop forgets that environment but leaves the files.
 */
namespace Pellox.Development;

/// <summary>Fetches a freshly built pack of tables from a developer's server, and keeps one copy for each environment.</summary>
public static class DevInstantMasterDataLoader
{
    const string RootDirectory = "DevMasterData";
    const string DataDirectory = "data";
    const string DataFileName = "basic.bytes";

    static string? currentEnvironmentName;

    static DevInstantMasterDataLoader() => MainLoop.Resetting += () => currentEnvironmentName = null;

    public static string SavePath => DataFolder.PathOf(RootDirectory);

    /// <summary>Whatever goes wrong is logged, and leaves the copy as it was.</summary>
    /// <param name="progressAction">Gets 1 only once a sound pack is stored.</param>
    public static IEnumerator Request(string baseUrl, string environmentName, Action<float>? progressAction = null)
    {
        // The environment name becomes a folder as well as a part of the URL, so it must be a
        // plain name.
        if (!Uri.TryCreate(baseUrl, UriKind.Absolute, out var server) || server.Scheme is not ("http" or "https")
            || !SafeFile.IsPlainName(environmentName))
        {
            Log.Error($"DevInstantMasterDataLoader: URLが不正です!! \nurl: {baseUrl}");
            yield break;
        }
        // Set before the download, so after a failure GetBytes still finds an earlier copy, if
        // there is one.
        currentEnvironmentName = environmentName;
        var url = $"{baseUrl.TrimEnd('/')}/{RootDirectory}/{Uri.EscapeDataString(environmentName)}/{DataDirectory}/{DataFileName}";
        progressAction?.Invoke(0);
        var (call, path) = (new HttpCall("GET", url), ResolveLocalPath(environmentName).Path);
        var fetching = Job.RunAsync(async () => Store(await call.SendAsync().ConfigureAwait(false), path));
        yield return fetching;
        // An exception in the job and a text returned by Store both count as failure. Null from
        // both means success.
        if ((fetching.Error?.Message ?? fetching.Result) is { } error)
        {
            Log.Error($"DevInstantMasterDataLoader Error => {url}\n{error}");
            yield break;
        }
        Log.Warning($"Success DevInstantMasterDataLoader.\n{url}");
        progressAction?.Invoke(1);
    }

    public static byte[]? GetBytes()
    {
        if (currentEnvironmentName is not null && ResolveLocalPath(currentEnvironmentName) is (var path, Exists: true))
            return File.ReadAllBytes(path);
        Log.Error($"{currentEnvironmentName}環境のDevMasterDataが存在しません");
        return null;
    }

    public static (string Path, bool Exists) ResolveLocalPath(string environmentName)
    {
        var path = Path.Combine(SavePath, environmentName, DataDirectory, DataFileName);
        return (path, File.Exists(path));
    }

    static string? Store(HttpAnswer answer, string path)
    {
        if (!answer.IsSuccess)
            return answer.Failure?.Message ?? $"HTTP {answer.Status}";
        // A body that was cut short or is an error page lacks the trailer. It is turned away
        // before the write, so the earlier copy survives.
        if (!answer.Body.AsSpan().EndsWith(PackSchema.Trailer))
            return "This is no pack for this build.";
        SafeFile.Write(path, answer.Body);
        return null;
    }
}
