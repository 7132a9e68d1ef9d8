/*
 * Pairs a request for announcements by content_tags and offset with one record that holds the
 * entries and a total count.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementTopListRequest : ApiRequest<AnnouncementTopListRequest, AnnouncementTopListResponse>
{
    public int[] content_tags = [];
    public int offset;

    public override string GetPath => "/api/announcement/top/list";
}

public sealed partial class AnnouncementTopListResponse : ApiResponse<AnnouncementTopListRequest, AnnouncementTopListResponse>
{
    public AnnouncementAnnouncementsByTag announcements = new();
}
