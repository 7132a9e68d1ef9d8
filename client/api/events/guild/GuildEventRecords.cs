/*
 * Connects guild event records to master data and lets a ranking entry be shown as an IGuild.
 */
namespace Korvane.Network.Apis;

public partial class GameEventGuildEventQuest
{
    public RaidQuestData? QuestData => field ??= MasterDataManager.Current.RaidQuest.FirstOrDefaultWithErrorLog(id);
}

public partial class GameEventGuildEventRankingEntity : IGuild
{
    public long GuildId => guild_id;
    public int IconId => guild_icon_id;
    /// <summary>
    /// The ranking record has no background id, so a fixed 0 is returned.
    /// </summary>
    public int IconBackGroundId => 0;
    /// <summary>
    /// An unknown world id gives an empty name instead of null.
    /// </summary>
    public string ServerName => MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(world_id)?.Name ?? "";
}
