/*
 * Upgrades a unit's avatar, naming the unit, the avatar and the items to consume. The answer
 * returns the whole updated unit along with item changes, achieved missions and hot deals.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitAvatarUpgradeRequest : ApiRequest<UnitAvatarUpgradeRequest, UnitAvatarUpgradeResponse>
{
    public int avatar_id;
    public ItemEntity[] consume_item_list = [];
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/avatar/upgrade";
}

public sealed partial class UnitAvatarUpgradeResponse : ApiResponse<UnitAvatarUpgradeRequest, UnitAvatarUpgradeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public ItemUpdatedItem[] updated_items = [];
    public UnitPlayerSubUnit updated_unit = new();
}
