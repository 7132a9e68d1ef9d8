/*
 * Keeps the latest guild and player ranking page for each period, a new page replacing the one
 * before.
 */
namespace Korvane.Network.Entities;

/// <summary>The last ranking page of each period, null until it has been fetched.</summary>
public sealed class GuildRaidRankingEntity : Entity<GuildRaidRankingEntity>
{
    public Dictionary<GuildRaidRankingPeriod, GuildRaidRankingGuildListResponse?> Group { get; } =
        Unfetched<GuildRaidRankingGuildListResponse>();
    public Dictionary<GuildRaidRankingPeriod, GuildRaidRankingPlayerListResponse?> Personal { get; } =
        Unfetched<GuildRaidRankingPlayerListResponse>();

    /// <summary>
    /// The first call registers an empty entity, so callers need not check whether one exists.
    /// </summary>
    public static GuildRaidRankingEntity GetOrRegister()
    {
        if (EntityRepository.GetOrNull<GuildRaidRankingEntity>() is null)
            EntityRepository.Set(new GuildRaidRankingEntity());
        return EntityRepository.Get<GuildRaidRankingEntity>();
    }

    public void Update(GuildRaidRankingGuildListResponse page) => Group[page.RankingPeriod] = page;

    public void Update(GuildRaidRankingPlayerListResponse page) => Personal[page.RankingPeriod] = page;

    /// <summary>
    /// Gives each period a key with a null value, so that looking up a period not yet fetched
    /// yields null and does not throw. Two enum names of equal value would make ToDictionary throw.
    /// </summary>
    static Dictionary<GuildRaidRankingPeriod, T?> Unfetched<T>() where T : class =>
        Enum.GetValues<GuildRaidRankingPeriod>().ToDictionary(period => period, _ => default(T));
}
