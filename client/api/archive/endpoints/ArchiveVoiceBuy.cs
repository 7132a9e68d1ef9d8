/*
 * Buys the voices listed by id, sending the current item along; the response returns achieved
 * missions and updated items, both of which OnFinishResponse passes on.
 */
namespace Korvane.Network.Apis;

public sealed partial class ArchiveVoiceBuyRequest : ApiRequest<ArchiveVoiceBuyRequest, ArchiveVoiceBuyResponse>
{
    public ItemEntity current_item_info = new();
    public int[] voice_ids = [];

    public override string GetPath => "/api/archive/voice/buy";
}

public sealed partial class ArchiveVoiceBuyResponse : ApiResponse<ArchiveVoiceBuyRequest, ArchiveVoiceBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemUpdatedItem[] updated_items = [];
}
