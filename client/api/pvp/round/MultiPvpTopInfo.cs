/*
 * Parses the request and log times from raw text on each read, so they follow any change to the
 * fields.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpTopInfo
{
    public DateTimeOffset NextRequestAt => ServerDateTime.ParseOrDefault(next_request_at);
    public DateTimeOffset LastLogDisplayAt => ServerDateTime.ParseOrDefault(last_log_display_at);
}

public partial class MultiPvpMapDifferenceSiteEntryInfo
{
    public DateTimeOffset NextRequestAt => ServerDateTime.ParseOrDefault(next_request_at);
}
