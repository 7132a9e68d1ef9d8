/*
 * Fetches the replay of one past raid boss battle, named by room_id and room_key; the answer is
 * the shared replay answer unchanged.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossHistoryReplayRequest
    : ApiRequest<GameEventRaidBossHistoryReplayRequest, GameEventRaidBossHistoryReplayResponse>
{
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/history/replay";
}

public sealed partial class GameEventRaidBossHistoryReplayResponse
    : GameEventReplayResponse<GameEventRaidBossHistoryReplayRequest, GameEventRaidBossHistoryReplayResponse>;
