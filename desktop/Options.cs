/*
 * Reads the command line into one record for Game.Run. Parse takes each switch it knows out of the
 * list, and ServicesOptions takes its own from the same list, so whatever is left at the end is
 * unknown and throws. The server comes first, as it decides the data folder, on which the
 * services' folder depends.
 */
using Korvane.Content;
using Korvane.Services;

namespace Korvane.Desktop;

/// <summary>The command line.</summary>
sealed record Options(
    string DataFolder, Uri? Server, string Link, bool? UsesGpu, bool IsDesktop, bool IsDevelopment, bool HasConsole,
    ServicesOptions Services)
{
    /// <summary>
    /// A constant, so ServicesOptions.Usage has to be one too.
    /// </summary>
    public const string Usage = $"""
        Korvane [switches]
          --data FOLDER              keep settings, downloads and the saved game here
          --server URL               play on that server instead of the local services
          --link URL                 start as if this link had been opened
          --gpu, --no-gpu            draw through GL, or on the processor, whatever the machine has
          --desktop                  leave out what is for phones: some settings, push messages, links and videos
          --dev                      switch the developers' tools on (F1, F2, F3)
          --festival PHASE           set the server's clock to that phase of the Square Festival: draw, morning, dares, line-up, shows,
                                     half-time, night or results. With quick, each visit brings a whole day in under eight minutes
          --console                  direct the Square Festival from the terminal; "help" lists the commands
        {ServicesOptions.Usage}
        """;

    /// <exception cref="FormatException">A switch is unknown or malformed.</exception>
    public static Options Parse(List<string> arguments)
    {
        // If a switch with a value is repeated, the last one counts.
        var server = arguments.TakeValues("--server", "the address of a server", ServerAddress).LastOrDefault();
        var link = arguments.TakeValues("--link", "a link").LastOrDefault() ?? "";
        var root = arguments.TakeValues("--data", "a folder").LastOrDefault() ?? Engine.DataFolder.DefaultFor("Korvane");
        // An https address without a port gets a folder under servers that ends in _443.
        var data = server is null ? root : Path.Combine(root, FolderFor(server));
        var services = new ServicesOptions(Path.Combine(data, "services"), Path.Combine(ContentBuilder.DefaultFolder, "server"));
        // Null leaves the choice to the machine. Remove takes out one entry only, so a repeated
        // --gpu, or --no-gpu beside it, is left over and refused.
        bool? usesGpu = arguments.Remove("--gpu") ? true : arguments.Remove("--no-gpu") ? false : null;
        var (isDesktop, isDevelopment) = (arguments.Remove("--desktop"), arguments.Remove("--dev"));
        // Each phase starts from the same services, so phases do not add up: quick followed by
        // night gives night alone.
        if (arguments.TakeValues("--festival", "a phase of the festival", phase => WithFestival(services, phase)) is [.., var festive])
            services = festive;
        var hasConsole = arguments.Remove("--console");
        var options = new Options(data, server, link, usesGpu, isDesktop, isDevelopment, hasConsole, services.Take(arguments));
        return arguments is [var unknown, ..] ? throw new FormatException($"There is no switch {unknown}.") : options;
    }

    static ServicesOptions WithFestival(ServicesOptions services, string phase)
    {
        var now = services.Clock.GetUtcNow();
        var today = DateOnly.FromDateTime(MasterData.GameDay.Of(now));
        return phase switch
        {
            "quick" => services with { HasQuickFestival = true },
            "draw" => At(RelativeDate.Resolve("week 05:00", today)!.Value),
            "results" => At(RelativeDate.Resolve("round+27d 12:00", today)!.Value),
            _ => At(FestivalConsole.MomentOf(phase, now)),
        };

        // The clock is shifted, not stopped: at 10:00, a phase at 18:00 gives a shift of eight
        // hours, and time runs on from there.
        ServicesOptions At(DateTimeOffset moment) => services with { ClockShift = moment - now };
    }

    /// <summary>
    /// The UriFormatException of a malformed address is a FormatException too, so it fails like a
    /// wrong scheme.
    /// </summary>
    static Uri ServerAddress(string text) => new Uri(text) is { Scheme: "http" or "https" } address ? address : throw new FormatException();

    // Each server has a folder of its own, so that none is shown the credentials made for another.
    static string FolderFor(Uri server) => Path.Combine("servers", $"{server.IdnHost.Replace(':', '_')}_{server.Port}");
}
