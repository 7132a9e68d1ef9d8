/*
 * Claims rewards for several missions of a single category. OnFinishResponse reads category and
 * ids from the request again, so they must not change while the call runs.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionReceiveRequest : ApiRequest<MissionReceiveRequest, MissionReceiveResponse>
{
    public int mission_category;
    public int[] mission_ids = [];

    public override string GetPath => "/api/mission/receive";
}

public sealed partial class MissionReceiveResponse : ApiResponse<MissionReceiveRequest, MissionReceiveResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public ItemUpdatedItem[] updated_items = [];
}
