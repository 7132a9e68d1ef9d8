/*
 * Fetches the state of the battle modes in one call without parameters; OnFinishResponse hands
 * each section to its entity, so these fields feed stored state too.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleListRequest : ApiRequest<BattleListRequest, BattleListResponse>
{
    public override string GetPath => "/api/battle_list/";
}

public sealed partial class BattleListResponse : ApiResponse<BattleListRequest, BattleListResponse>
{
    public GameEventOverview game_event = new();
    public GuildGuildBasicWithRole guild = new();
    public BattleListResponseGvg gvg = new();
    public bool is_multi_pvp_maintenance;
    public bool is_multi_pvp_suspension;
    public PvpPvpInfo pvp = new();
    public PvpExOverview pvp_ex = new();
}
