using System.Diagnostics;

namespace Korvane.Tour;

/// <summary>The whole tour, side by side. A process holds one game at a time, so each feature is walked in a process of its own.</summary>
public static class Walks
{
    public static IEnumerable<string> Features => Stop.All.Select(stop => stop.Feature).Distinct();

    /// <summary>Answers, for each feature and language, what went wrong; nothing if all went well.</summary>
    public static Dictionary<(string Feature, string Language), Task<string>> Start(IEnumerable<string> languages, string folder)
    {
        var walkers = new SemaphoreSlim(Math.Max(1, Environment.ProcessorCount / 2));
        return Features.SelectMany(_ => languages, (feature, language) => (feature, language)).ToDictionary(walk => walk, walk => Task.Run(async () =>
        {
            await walkers.WaitAsync();
            try
            {
                return await Walk(walk.feature, walk.language, folder);
            }
            finally
            {
                walkers.Release();
            }
        }));
    }

    static async Task<string> Walk(string feature, string language, string folder)
    {
        string[] arguments = [typeof(Walks).Assembly.Location, feature, "--language", language, "--out", folder];
        using var walker = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardError = true })!;
        var problems = await walker.StandardError.ReadToEndAsync();
        await walker.WaitForExitAsync();
        return walker.ExitCode == 0 ? "" : $"{problems}{feature} ({language}) ended with status {walker.ExitCode}.\n";
    }
}
