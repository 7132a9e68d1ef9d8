/*
 * Sends several profile changes in one request, each a pair of type and value. The reply brings
 * its own list of changes, and that list is applied to the player on finishing.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileUpdateRequest : ApiRequest<PlayerProfileUpdateRequest, PlayerProfileUpdateResponse>
{
    public ItemEntity[] current_item_info = [];
    public PlayerProfileUpdateParam[] update_params = [];

    public override string GetPath => "/api/player/profile/update";
}

public sealed partial class PlayerProfileUpdateResponse : ApiResponse<PlayerProfileUpdateRequest, PlayerProfileUpdateResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public PlayerProfileUpdateParam[] update_params = [];
    public ItemUpdatedItem[] updated_items = [];
}
