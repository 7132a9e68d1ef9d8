using System.Globalization;

namespace Korvane.Services;

/// <param name="SaveFolder">Where the player's file, the registered devices and the received logs are kept.</param>
/// <param name="ContentFolder">What the content builder made for the content server.</param>
public sealed record ServicesOptions(string SaveFolder, string ContentFolder)
{
    public const string Usage = """
          --start-over               put the saved game aside and begin a new one
          --preset new|mid|veteran   start over as a player who has just signed up, is six weeks in, or has everything
          --shift-clock [-]D.HH:MM   run the server's clock ahead, or behind
          --clock HH:MM              run it ahead until it shows that time of day at the harbour. The time of a saved game never runs
                                     back: an hour that has passed there is the next day's
          --fault ROUTE=KIND[:N]     make a route fail, for its next N calls or for good. ROUTE may hold "*". KIND is slow, refused,
                                     500, 404, broken, expired, maintenance, or a code of the error table.
                                     A route of the broker is /realtime/SECTION_TYPE: 404 withholds the answer, refused drops the line,
                                     broken garbles, maintenance kicks, and Gvg.server_is_busy is one of its error codes
        """;

    // Beyond that, dates of the game data would leave the calendar.
    static readonly TimeSpan LongestShift = TimeSpan.FromDays(36500);

    public bool StartsOver { get; init; }
    public Preset? Preset { get; init; }
    public TimeSpan ClockShift { get; init; }
    public IReadOnlyList<Fault> Faults { get; init; } = [];
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The game-data pack of a game day, if the built one does not hold on it. The same array means the same pack.</summary>
    public Func<DateOnly, byte[]?>? NewerGameData { get; init; }

    /// <summary>A day of the Square Festival then begins when the player comes, and is over in a few minutes.</summary>
    public bool HasQuickFestival { get; init; }

    /// <summary>With one, the same calls roll the same dice.</summary>
    public int? Seed { get; init; }

    /// <summary>Takes the switches of <see cref="Usage"/> out of a command line.</summary>
    /// <exception cref="FormatException">A switch lacks its value, or the value is malformed.</exception>
    public ServicesOptions Take(List<string> arguments) => this with
    {
        StartsOver = arguments.Remove("--start-over") || StartsOver,
        Preset = arguments.TakeValues("--preset", "new, mid or veteran", ParsePreset) is [.., var preset] ? preset : Preset,
        ClockShift = TakeClockShift(arguments),
        Faults = [.. Faults, .. arguments.TakeValues("--fault", "ROUTE=KIND[:N]", Fault.Parse)],
    };

    TimeSpan TakeClockShift(List<string> arguments)
    {
        var shift = arguments.TakeValues("--shift-clock", "a time such as 1.00:00", ParseShift)
            .Aggregate(ClockShift, (sum, one) => sum + one);
        if (arguments.TakeValues("--clock", "a time of day such as 18:00", ParseTimeOfDay) is not [.., var wanted])
            return shift;
        var shown = (Clock.GetUtcNow() + shift).ToOffset(ServerDateTime.ServerTimeZone);
        // Times of day subtract round the dial, so this always leads forward.
        return shift + (wanted - TimeOnly.FromTimeSpan(shown.TimeOfDay));
    }

    static TimeOnly ParseTimeOfDay(string text) => TimeOnly.Parse(text, CultureInfo.InvariantCulture);

    static TimeSpan ParseShift(string text)
    {
        var shift = TimeSpan.Parse(text, CultureInfo.InvariantCulture);
        return shift.Duration() <= LongestShift ? shift : throw new OverflowException();
    }

    static Preset ParsePreset(string name) =>
        Enum.TryParse<Preset>(name, ignoreCase: true, out var preset) && Enum.IsDefined(preset) ? preset : throw new FormatException();
}
