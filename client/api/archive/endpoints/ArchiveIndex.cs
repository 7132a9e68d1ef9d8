/*
 * Fetches the still, video and voice ids of the player's archive together with the character
 * ranks; OnFinishResponse hands the response to ArchiveEntity to initialize its ranks.
 */
namespace Korvane.Network.Apis;

public sealed partial class ArchiveIndexRequest : ApiRequest<ArchiveIndexRequest, ArchiveIndexResponse>
{
    public override string GetPath => "/api/archive/index";
}

public sealed partial class ArchiveIndexResponse : ApiResponse<ArchiveIndexRequest, ArchiveIndexResponse>
{
    public int[] player_archive_still_ids = [];
    public int[] player_archive_video_ids = [];
    public int[] player_archive_voice_ids = [];
    public CharacterPlayerCharacterRank[] player_character_ranks = [];
}
