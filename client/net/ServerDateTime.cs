using System.Globalization;

namespace Korvane;

/// <summary>The game's one notion of the present: the device's clock, corrected by the server's, in the server's time zone.</summary>
public static class ServerDateTime
{
    public static readonly TimeSpan ServerTimeZone = TimeSpan.FromHours(9);

    static ServerDateTime() => MainLoop.Resetting += () => (DeviceClock, ServerLocalDifferenceTime) = (TimeProvider.System, 0);

    public static DateTimeOffset Now => DeviceClock.GetUtcNow().ToOffset(ServerTimeZone).AddSeconds(ServerLocalDifferenceTime);

    /// <summary>The server's clock minus the device's, in seconds, as learned from the latest response.</summary>
    public static double ServerLocalDifferenceTime { get; private set; }

    /// <summary>Replaced where time must stand still or run with the frames.</summary>
    public static TimeProvider DeviceClock { get => ClientState.Guarded(field, nameof(ServerDateTime)); set; } = TimeProvider.System;

    public static void SetResponseDateTime(DateTimeOffset dateTime) =>
        ServerLocalDifferenceTime = (dateTime - DeviceClock.GetUtcNow()).TotalSeconds;

    /// <summary>A date of unspecified kind is a reading of the server's wall clock. An unset date stays unset.</summary>
    public static DateTimeOffset MoveToServerTimeZone(DateTime dateTime)
    {
        if (IsUnset(dateTime))
            return default;
        return dateTime.Kind == DateTimeKind.Unspecified
            ? new DateTimeOffset(dateTime, ServerTimeZone)
            : new DateTimeOffset(dateTime).ToOffset(ServerTimeZone);
    }

    public static DateTimeOffset MoveToServerTimeZone(DateTimeOffset dateTime) => dateTime.ToOffset(ServerTimeZone);

    public static DateTimeOffset FromUnixTime(long unixTime) => DateTimeOffset.UnixEpoch.AddSeconds(unixTime).ToOffset(ServerTimeZone);

    /// <summary>Reads a date in the invariant culture; without an offset it is server time. Unset when the text is no date.</summary>
    public static DateTimeOffset ParseOrDefault(ReadOnlySpan<char> text)
    {
        // Only a text that names its zone comes out of this as UTC.
        return DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out var parsed)
            ? MoveToServerTimeZone(parsed)
            : default;
    }

    /// <summary>Positive while the date lies ahead.</summary>
    public static TimeSpan GetDiffDateTime(DateTimeOffset dateTime) => dateTime - Now;

    public static TimeSpan GetDiffDateTime(DateTime dateTime) => GetDiffDateTime(MoveToServerTimeZone(dateTime));

    /// <summary>Both bounds are inclusive, and an unset bound is open.</summary>
    public static bool IsValidWith(DateTimeOffset startAt, DateTimeOffset endAt) => IsValidStartAt(startAt) && IsValidEndAt(endAt);

    public static bool IsValidStartAt(DateTimeOffset startAt) => startAt <= Now;

    public static bool IsValidEndAt(DateTimeOffset endAt) => endAt == default || Now <= endAt;

    public static bool IsValidWith(DateTime startAt, DateTime endAt) => IsValidStartAt(startAt) && IsValidEndAt(endAt);

    public static bool IsValidStartAt(DateTime startAt) => IsValidStartAt(MoveToServerTimeZone(startAt));

    public static bool IsValidEndAt(DateTime endAt) => IsValidEndAt(MoveToServerTimeZone(endAt));

    /// <summary>Both bounds are inclusive, and an unset bound fails.</summary>
    public static bool IsValidWithNotDefault(DateTimeOffset startAt, DateTimeOffset endAt) =>
        IsValidStartAtNotDefault(startAt) && IsValidEndAtNotDefault(endAt);

    public static bool IsValidStartAtNotDefault(DateTimeOffset startAt) => startAt != default && startAt <= Now;

    public static bool IsValidEndAtNotDefault(DateTimeOffset endAt) => Now <= endAt;

    public static bool IsValidWithNotDefault(DateTime startAt, DateTimeOffset endAt) =>
        IsValidWithNotDefault(MoveToServerTimeZone(startAt), endAt);

    public static bool IsValidStartAtNotDefault(DateTime startAt) => IsValidStartAtNotDefault(MoveToServerTimeZone(startAt));

    public static bool IsValidEndAtNotDefault(DateTime endAt) => IsValidEndAtNotDefault(MoveToServerTimeZone(endAt));

    static bool IsUnset(DateTime dateTime) => dateTime.Date == default;
}
