/*
 * Holds one guild's ranking row; its other partial presents it as an IGuild.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventRankingEntity
{
    public int guild_icon_id;
    public long guild_id;
    public int guild_rank;
    public string name = "";
    public int point;
    public int world_id;
}
