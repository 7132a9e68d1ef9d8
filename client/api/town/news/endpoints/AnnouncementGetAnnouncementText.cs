/*
 * Pairs a request for one announcement, chosen by announcement_id, with its text record. Finishing
 * the answer reads announcement_id back from the request, so the field must keep its value until
 * then.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementGetAnnouncementTextRequest
    : ApiRequest<AnnouncementGetAnnouncementTextRequest, AnnouncementGetAnnouncementTextResponse>
{
    public int announcement_id;

    public override string GetPath => "/api/announcement/get_announcement_text";
}

public sealed partial class AnnouncementGetAnnouncementTextResponse
    : ApiResponse<AnnouncementGetAnnouncementTextRequest, AnnouncementGetAnnouncementTextResponse>
{
    public AnnouncementAnnouncementText announcement_text = new();
}
