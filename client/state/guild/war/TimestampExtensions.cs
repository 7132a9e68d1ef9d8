/*
 * Converts protobuf timestamps to the server's time zone, an absent one becoming the default
 * value.
 */
using Google.Protobuf.WellKnownTypes;

namespace Pellox.Network.Models;

static class TimestampExtensions
{
    public static DateTimeOffset ToServerTime(this Timestamp? time) =>
        time is null ? default : ServerDateTime.MoveToServerTimeZone(time.ToDateTimeOffset());
}
