using System.Globalization;

namespace Korvane.Services;

/// <param name="SaveFolder">Where the player's file, the registered devices and the received logs are kept.</param>
/// <param name="ContentFolder">What the content builder made for the content server.</param>
public sealed record ServicesOptions(string SaveFolder, string ContentFolder)
{
    public const string Usage = """
          --start-over               put the saved game aside and begin a new one
          --shift-clock [-]D.HH:MM   run the server's clock ahead, or behind
          --fault ROUTE=KIND[:N]     make a route fail, for its next N calls or for good. ROUTE may hold "*". KIND is slow, refused,
                                     500, 404, broken, expired, maintenance, or a code of the error table
        """;

    public bool StartsOver { get; init; }
    public TimeSpan ClockShift { get; init; }
    public IReadOnlyList<Fault> Faults { get; init; } = [];

    /// <summary>Takes the switches of <see cref="Usage"/> out of a command line.</summary>
    /// <exception cref="FormatException">A switch lacks its value, or the value is malformed.</exception>
    public ServicesOptions Take(List<string> arguments) => this with
    {
        StartsOver = arguments.Remove("--start-over") || StartsOver,
        ClockShift = arguments.TakeValues("--shift-clock")
            .Aggregate(ClockShift, (sum, text) => sum + TimeSpan.Parse(text, CultureInfo.InvariantCulture)),
        Faults = [.. Faults, .. arguments.TakeValues("--fault").Select(Fault.Parse)],
    };
}
