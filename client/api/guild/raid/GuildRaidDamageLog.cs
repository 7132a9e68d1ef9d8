/*
 * Parses the attack times of raid records, so that damage logs can be sorted by moment.
 */
namespace Korvane.Network.Apis;

public partial class GuildRaidDamageLog
{
    public DateTimeOffset AttackedAt => ServerDateTime.ParseOrDefault(attacked_at);
}

public partial class GuildRaidDailyMaxDamageRanking
{
    public DateTimeOffset AttackedAt => ServerDateTime.ParseOrDefault(attacked_at);
}
