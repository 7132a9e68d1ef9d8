using System.Diagnostics;
using Korvane.Content;

namespace Korvane.Benchmarks;

/// <summary>
/// The program from its start to its window. With nothing to build it may take half of the time that it needs when a source has been
/// touched, and all of them are read again only to find that they are the same.
/// </summary>
static class ProgramStart
{
    const int Rounds = 5;
    const double MostRatio = 0.5;

    public static bool Run()
    {
        var data = Directory.CreateTempSubdirectory("korvane-start-").FullName;
        // Whatever there is to build is built now.
        SecondsToWindow(data);
        var (quick, thorough) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            quick = Math.Min(quick, SecondsToWindow(data));
            File.SetLastWriteTimeUtc(Sources.PathOf("content/README.md"), DateTime.UtcNow);
            thorough = Math.Min(thorough, SecondsToWindow(data));
        }
        Directory.Delete(data, recursive: true);
        Console.WriteLine($"From the program's start to its window: {quick:0.00} s with nothing to build, {quick / thorough:0.00} times "
            + $"what it takes with all sources read (at most {MostRatio}).");
        return quick <= MostRatio * thorough;
    }

    // The terminal's commands are answered as soon as there is a window.
    static double SecondsToWindow(string data)
    {
        var start = Stopwatch.GetTimestamp();
        string[] switches = ["--data", data, "--no-gpu", "--console"];
        using var program = Process.Start(
            new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Korvane.dll"), .. switches])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                Environment = { ["SDL_VIDEO_DRIVER"] = "dummy", ["SDL_AUDIO_DRIVER"] = "dummy" },
            })!;
        program.StandardInput.WriteLine("help");
        while (program.StandardOutput.ReadLine() is { } line && !line.StartsWith("phase ", StringComparison.Ordinal))
            Console.WriteLine(line);
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        program.Kill();
        program.WaitForExit();
        return seconds;
    }
}
