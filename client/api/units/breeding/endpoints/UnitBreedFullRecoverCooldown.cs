/*
 * Requests the end of one unit's cool-down, sending the item to consume next to the current item
 * state. OnFinishResponse then stores the returned items and the unit's fresh breed record.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedFullRecoverCooldownRequest
    : ApiRequest<UnitBreedFullRecoverCooldownRequest, UnitBreedFullRecoverCooldownResponse>
{
    public ItemEntity consume_item_info = new();
    public ItemEntity current_item_info = new();
    public int player_sub_unit_id;

    public override string GetPath => "/api/unit/breed/full_recover_cooldown";
}

public sealed partial class UnitBreedFullRecoverCooldownResponse
    : ApiResponse<UnitBreedFullRecoverCooldownRequest, UnitBreedFullRecoverCooldownResponse>
{
    public UnitPlayerBreedSubUnit player_breed_sub_unit = new();
    public ItemUpdatedItem[] updated_items = [];
}
