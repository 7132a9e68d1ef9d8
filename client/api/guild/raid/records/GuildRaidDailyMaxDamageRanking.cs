namespace Korvane.Network.Apis;

public sealed partial class GuildRaidDailyMaxDamageRanking
{
    public GuildRaidAttackPlayer attack_player = new();
    public string attacked_at = "";
    public long damage;
    public int ranking;
}
