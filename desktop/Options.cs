using Korvane.Content;
using Korvane.Engine;
using Korvane.Services;

namespace Korvane.Desktop;

/// <summary>The command line.</summary>
sealed record Options(string DataFolder, string? Server, bool UsesGpu, ServicesOptions Services)
{
    public const string Usage = $"""
        Korvane [switches]
          --data FOLDER              keep settings, downloads and the saved game here
          --server URL               play on that server instead of the local services
          --no-gpu                   draw on the processor
        {ServicesOptions.Usage}
        """;

    /// <exception cref="FormatException">A switch is unknown or malformed.</exception>
    public static Options Parse(List<string> arguments)
    {
        var data = arguments.TakeValues("--data").LastOrDefault() ?? Engine.DataFolder.DefaultFor("Korvane");
        var services = new ServicesOptions(Path.Combine(data, "services"), Path.Combine(ContentBuilder.DefaultFolder, "server"));
        var options = new Options(data, arguments.TakeValues("--server").LastOrDefault(), !arguments.Remove("--no-gpu"), services.Take(arguments));
        return arguments is [var unknown, ..] ? throw new FormatException($"There is no switch {unknown}.") : options;
    }
}
