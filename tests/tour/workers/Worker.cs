using System.Diagnostics;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Korvane.Tour;

/// <summary>
/// A copy of this program that is given pieces, a line each, and answers with what it printed and an <see cref="Outcome"/>. One that has
/// died, hung or grown too large is replaced.
/// </summary>
public sealed class Worker(string[] arguments) : IDisposable
{
    const string Variable = "KORVANE_WORKER";
    const string OutcomeMark = "\u001Eoutcome ";
    const long MostBytes = 1600L << 20;

    static readonly TimeSpan Patience = TimeSpan.FromMinutes(15);

    Process? process;

    public static bool IsThisProcess => Environment.GetEnvironmentVariable(Variable) is not null;

    /// <summary>The copy's side. It ends when no more pieces come.</summary>
    public static int Serve(Func<string, Outcome> perform)
    {
        var output = Console.Out;
        Console.SetError(output);
        while (Console.ReadLine() is { } piece)
        {
            output.WriteLine(OutcomeMark + JsonSerializer.Serialize(perform(piece)));
            // A session leaves pictures behind whose weight the collector does not see.
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        return 0;
    }

    public Outcome Do(string piece)
    {
        var copy = process ??= Start();
        using var watchdog = new Timer(_ => copy.Kill(), null, Patience, Timeout.InfiniteTimeSpan);
        copy.StandardInput.WriteLine(piece);
        var (printed, outcome) = ReadAnswer(copy.StandardOutput);
        (outcome is { Failed: 0 } ? Console.Out : Console.Error).Write(printed);
        copy.Refresh();
        if (outcome is null || copy.WorkingSet64 > MostBytes)
            Dispose();
        return outcome ?? Outcome.Of(piece, ["The process died, or hung and was ended."]);
    }

    public void Dispose()
    {
        // A worker that is killed leaves its runtime's sockets in the temporary folder.
        if (process is { HasExited: false })
            process.StandardInput.Close();
        process?.WaitForExit();
        process?.Dispose();
        process = null;
    }

    static (string Printed, Outcome? Outcome) ReadAnswer(StreamReader answer)
    {
        var printed = new StringBuilder();
        while (answer.ReadLine() is { } line)
        {
            if (line.Split(OutcomeMark) is [var rest, var json])
                return (printed + rest, JsonSerializer.Deserialize<Outcome>(json));
            printed.AppendLine(line);
        }
        return (printed.ToString(), null);
    }

    Process Start() => Process.Start(new ProcessStartInfo("dotnet", [Assembly.GetEntryAssembly()!.Location, .. arguments])
    {
        RedirectStandardInput = true,
        RedirectStandardOutput = true,
        Environment = { [Variable] = "1" },
    })!;
}
