/*
 * Buys a profile frame by its id and sends the current item state along. On finishing, the reply
 * updates items and missions before it activates the frame in the profile entity.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileFrameBuyRequest : ApiRequest<PlayerProfileFrameBuyRequest, PlayerProfileFrameBuyResponse>
{
    public ItemEntity[] current_item_info = [];
    public int profile_frame_id;

    public override string GetPath => "/api/player/profile_frame/buy";
}

public sealed partial class PlayerProfileFrameBuyResponse : ApiResponse<PlayerProfileFrameBuyRequest, PlayerProfileFrameBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public PlayerProfileFrame activated_profile_frame = new();
    public ItemUpdatedItem[] updated_items = [];
}
