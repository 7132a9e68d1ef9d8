/*
 * Shows a guild event's ranking from a response that is already in the properties. InitializeOnce
 * flattens the ranking groups into one array of lines, builds a separate line for the player's own
 * guild, hands both to the ranking list and then opens the dialog. A tap on another guild's line
 * sends a detail request, and its answer opens the guild dialog.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

public sealed class GuildEventRankingProperties : Properties
{
    public GameEventGuildEventRankingIndexResponse Response { get; set; } = new();
}

public sealed class TownGameEventGuildEventRankingLayer : ViewLayer<GuildEventRankingProperties>
{
    public CommonUniqueDialog dialog = null!;
    public RankingList rankingList = null!;

    protected override void InitializeOnce()
    {
        var answer = Properties.Response;
        var (status, groups) = ((AggregationStatus)answer.aggregation_status, answer.ranking_groups);
        var isCounted = status == AggregationStatus.aggregated;
        // Stays null when no guild is joined. The comparison with guild_id below is then false for
        // each line, so none is marked as the player's.
        var ownGuild = EntityRepository.Get<GuildEntity>() is { IsGuildJoined: true } joined ? joined.Guild : null;
        // Before aggregation the source is empty and no lines are made. With three groups, the
        // last guild of groups 0 and 1 ends its group, but that of group 2 does not, as 2 < 3 - 1
        // is false.
        RankingLine[] lines = [..
            from grouped in (isCounted ? groups : []).Index()
            from guild in grouped.Item.ranking_entities
            let isMine = guild.guild_id == ownGuild?.guild_id
            select new RankingLine(guild.guild_rank, guild.name, GameEventGuildRanking.PointWords(guild.point, status))
            {
                Guild = guild,
                Note = guild.ServerName,
                IsMine = isMine,
                EndsGroup = grouped.Index < groups.Length - 1 && guild == grouped.Item.ranking_entities[^1],
                OnDetail = isMine ? null : () => OpenGuild(guild.guild_id),
            }];
        var name = answer.group_name is "" ? LocalizationText.Get("card.no_guild") : answer.group_name;
        var mine = new RankingLine(isCounted ? answer.group_rank : 0, name, GameEventGuildRanking.PointWords(answer.group_point, status))
        {
            Guild = ownGuild is null ? null : new GameEventGuildEventRankingEntity { guild_icon_id = ownGuild.icon_id },
        };
        rankingList.Show(lines, mine, isCounted ? "ranking.none" : "TownGameEventRankingLayer-Aggregate");
        this.OpenUntilClosed(dialog);
    }

    void OpenGuild(long guildId) => this.Send(
        new GuildDetailSimpleRequest { guild_id = guildId },
        detail => ViewDirector.Push("CommonGuildDetailDialog", new CommonGuildDetailDialogProperties { DetailResponse = detail }));
}
