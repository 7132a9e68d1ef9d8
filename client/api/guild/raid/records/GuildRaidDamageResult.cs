namespace Korvane.Network.Apis;

public sealed partial class GuildRaidDamageResult
{
    public long damage;
    public bool is_critical;
    public int position;
}
