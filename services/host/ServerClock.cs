namespace Korvane.Services;

/// <summary>
/// The harbour's time. It follows the computer's clock and never runs back, so no day comes twice and nothing that is saved lies ahead.
/// Nothing else in the game has to think of a clock that was wrong.
/// </summary>
/// <param name="readLast">
/// What both clocks showed when the saved game last changed. It is read with the first call, not before: another program may still hold
/// the file.
/// </param>
public sealed class ServerClock(TimeProvider source, Func<ClockTimes?> readLast)
{
    /// <summary>There was no game before, whatever an empty battery says.</summary>
    static readonly DateTimeOffset Opening = new(2025, 1, 1, 12, 0, 0, ServerDateTime.ServerTimeZone);

    /// <summary>An empty battery brings the day on which the computer or its system was made, which may be less than a year ago.</summary>
    static readonly TimeSpan LongestAbsence = TimeSpan.FromDays(30);

    readonly Lock gate = new();
    ClockTimes? last;

    /// <summary>It lies on top, to see a day change or an event end. Only with it does the time go back, which is for a new game.</summary>
    public TimeSpan Shift { get; set; }

    /// <summary>Setting it moves the clock, which runs on from there.</summary>
    public DateTimeOffset Now
    {
        get => Times.Harbour;
        set => Shift += value - Now;
    }

    /// <summary>Of this moment.</summary>
    internal ClockTimes Times
    {
        get
        {
            // Not within the lock, as those who are at the saved game ask for the time.
            var saved = last is null ? readLast() : null;
            lock (gate)
            {
                var computer = source.GetUtcNow();
                last = new(computer, last is null ? Begin(saved, computer) : Follow(last, computer, last.Harbour - last.Computer));
                return last with { Harbour = (last.Harbour + Shift).ToOffset(ServerDateTime.ServerTimeZone) };
            }
        }
    }

    internal TimeProvider Source => source;

    /// <summary>The whole days of a lead stay. Its hours are made up for by the time away.</summary>
    DateTimeOffset Begin(ClockTimes? saved, DateTimeOffset computer)
    {
        if (saved is null)
            return computer > Opening ? computer : Opening;
        if (Shift == TimeSpan.Zero)
            return Follow(saved, computer, TimeSpan.FromDays(Math.Round((saved.Harbour - saved.Computer).TotalDays)));
        // Whoever asks for an hour gets it, if need be on a later day.
        return computer.AddDays(Math.Max(0, Math.Ceiling((saved.Harbour - Shift - computer).TotalDays)));
    }

    /// <param name="lead">Of the harbour over the computer. It ends once the computer alone has passed the harbour's last time.</param>
    static DateTimeOffset Follow(ClockTimes last, DateTimeOffset computer, TimeSpan lead)
    {
        if (computer >= last.Harbour)
            return computer;
        // Whether it was set back or, after an empty battery, right again: no time has passed.
        var wasSet = computer < last.Computer || computer - last.Computer > LongestAbsence;
        return wasSet || computer + lead < last.Harbour ? last.Harbour : computer + lead;
    }
}

/// <summary>What the two clocks showed at the same moment.</summary>
public sealed record ClockTimes(DateTimeOffset Computer, DateTimeOffset Harbour);
