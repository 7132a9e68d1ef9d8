/*
 * Starts a raid boss battle alone, so the request needs a boss id and no room id or key. On top of
 * the shared battle reply it brings the single-damage standing and the items given for damage,
 * which the room-based battle replies don't declare.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomSingleStartRequest
    : ApiRequest<GameEventRaidBossRoomSingleStartRequest, GameEventRaidBossRoomSingleStartResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/room/single_start";
}

public sealed partial class GameEventRaidBossRoomSingleStartResponse
    : GameEventRaidBossBattleResponse<GameEventRaidBossRoomSingleStartRequest, GameEventRaidBossRoomSingleStartResponse>
{
    public ItemConvertedItem[] damage_converted_items = [];
    public ItemUpdatedItem[] damage_updated_items = [];
    public int single_damage_rank;
    public int single_damage_reward_received_borderline;
    public long single_max_damage;
}
