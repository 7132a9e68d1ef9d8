/*
 * Turns a raw news record into typed values. Numbers are cast to enums unchecked, so an unknown
 * one stays as an undefined value, and times are parsed on each read.
 */
namespace Korvane.Network.Apis;

public partial class GlobalMenuEventNews
{
    public BannerType BannerType => (BannerType)banner_type;
    public EventTagType EventTag => (EventTagType)banner_tag_type;
    public string LinkParameter1 => param1;
    public string LinkParameter2 => param2;
    public string Text => text;
    public int Order => priority;
    public bool IsDisplayInClosed => is_display_in_closed;
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
