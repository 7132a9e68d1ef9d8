/*
 * Pairs a request for one body text, chosen by the string body_text_id, with an answer that holds
 * the bare text.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementGetTextRequest : ApiRequest<AnnouncementGetTextRequest, AnnouncementGetTextResponse>
{
    public string body_text_id = "";

    public override string GetPath => "/api/announcement/get_text";
}

public sealed partial class AnnouncementGetTextResponse : ApiResponse<AnnouncementGetTextRequest, AnnouncementGetTextResponse>
{
    public string body_text = "";
}
