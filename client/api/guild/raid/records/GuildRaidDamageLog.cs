namespace Korvane.Network.Apis;

public sealed partial class GuildRaidDamageLog
{
    public GuildRaidAttackPlayer attack_player = new();
    public string attacked_at = "";
    public long damage;
}
