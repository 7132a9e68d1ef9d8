namespace Korvane.Network.Apis;

public sealed partial class GuildRaidBoss
{
    public string boss_date = "";
    public int boss_id;
    public long total_damage;
    public long total_hp;
}
