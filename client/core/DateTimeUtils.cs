using System.Globalization;

namespace Thandry.Services.Core;

/// <summary>Moves times between zones, and writes them the way they are stored.</summary>
public static class DateTimeUtils
{
    const string IsoFormat = "yyyy-MM-ddTHH:mm:ssK";

    public static DateTimeOffset EpochTime => DateTimeOffset.UnixEpoch;
    public static CultureInfo BaseCultureInfo => CultureInfo.InvariantCulture;
    public static DateTime MinDate => DateTime.MinValue;
    public static DateTimeOffset MinDateTimeOffset => DateTimeOffset.MinValue;

    /// <summary>As of now. For a time on another day, use its own <c>ToLocalTime</c>: summer time may lie between.</summary>
    public static TimeSpan CurrentLocalOffset => TimeZoneInfo.Local.GetUtcOffset(DateTimeOffset.UtcNow);

    /// <summary>A time that is not UTC is taken in the device's zone.</summary>
    public static double ToUnixTime(this DateTime time) => new DateTimeOffset(time).ToUnixTime();

    public static double ToUnixTime(this DateTimeOffset time) => (time - EpochTime).TotalSeconds;

    /// <summary>
    /// The time as seen in the zone <paramref name="span"/>. One of unspecified kind is taken to be in that
    /// zone already.
    /// </summary>
    public static DateTimeOffset MoveOffset(this DateTime time, TimeSpan span) =>
        time.Ticks == 0 ? MinDateTimeOffset
        : time.Kind == DateTimeKind.Unspecified ? new DateTimeOffset(time, span)
        : new DateTimeOffset(time).ToOffset(span);

    public static DateTimeOffset MoveOffset(this DateTime time, int hour, int min, int sec) =>
        time.MoveOffset(new TimeSpan(hour, min, sec));

    /// <summary>The same instant as seen in the zone <paramref name="span"/>. An unset time stays as it is.</summary>
    public static DateTimeOffset MoveOffset(this DateTimeOffset time, TimeSpan span) => time.IsDefault() ? time : time.ToOffset(span);

    public static DateTimeOffset MoveOffset(this DateTimeOffset time, int hour, int min, int sec) =>
        time.MoveOffset(new TimeSpan(hour, min, sec));

    public static bool IsDefault(this DateTime time) => time.Date == MinDate;

    /// <summary>Whether the time is unset, as one that the server did not send is.</summary>
    public static bool IsDefault(this DateTimeOffset time) => time == MinDateTimeOffset;

    public static string ToISOString(this DateTimeOffset time) => time.ToString(IsoFormat, BaseCultureInfo);

    public static string ToISOString(this DateTime time) => time.ToString(IsoFormat, BaseCultureInfo);
}
