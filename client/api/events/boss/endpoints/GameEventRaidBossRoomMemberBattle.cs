/*
 * Fetches the battle of a raid boss room from a member's side, where the start call serves the one
 * who launches it. Battle data comes from the shared base; this reply adds a status and a relief
 * flag.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomMemberBattleRequest
    : ApiRequest<GameEventRaidBossRoomMemberBattleRequest, GameEventRaidBossRoomMemberBattleResponse>
{
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/member_battle";
}

public sealed partial class GameEventRaidBossRoomMemberBattleResponse
    : GameEventRaidBossBattleResponse<GameEventRaidBossRoomMemberBattleRequest, GameEventRaidBossRoomMemberBattleResponse>
{
    public bool is_relieved;
    public int status;
}
