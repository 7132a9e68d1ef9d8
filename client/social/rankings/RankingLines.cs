/*
 * Turns ranking entries and the player's own data into the RankingLine values that the ranking
 * screen shows. The two Of overloads word a listed player or performer and a listed guild, while
 * Mine, MyUnits and MyGuild build the lines for the player's own side. A place of 0 means "not
 * listed" throughout: NoteFor words it as being out of the ranking, and MyUnits sorts it behind
 * the real places. The Score overloads choose how a figure reads for each ranking type.
 */
namespace Korvane.Town.Ranking;

/// <summary>Words the lines of the town's rankings. The player's own lines show today's figures, whatever the list says.</summary>
public static class RankingLines
{
    static PlayerEntity Player => EntityRepository.Get<PlayerEntity>();

    public static RankingLine Of(WorldGroupRankingPlayerRanking entry, WorldGroupRankingType type)
    {
        // Stays null outside the ranking of performers, and that null decides two things below:
        // the note falls back to the guild's name, and the line gets no Unit.
        var avatar = type == WorldGroupRankingType.unit_total_battle_point ? entry.SubUnitAvatar : null;
        return new(entry.ranking, entry.player_name, Score(type, entry.score))
        {
            Player = entry,
            IsMine = IsMine(entry),
            Note = avatar?.FullName ?? entry.guild_name,
            Unit = avatar is null ? null : new(avatar) { IsAwakened = entry.IsAwakened, IsLiteAwakened = entry.IsLiteAwakened },
        };
    }

    public static RankingLine Mine(WorldGroupRankingPlayerRanking[] list, WorldGroupRankingType type)
    {
        // Only the deck ranking looks up a deck, so for the other types the note carries no deck
        // name.
        var deck = type == WorldGroupRankingType.default_deck_total_battle_point
            ? EntityRepository.Get<DeckEntity>().GetHighestTotalPowerDeck()
            : null;
        // For stages the figure is the Order of the highest cleared stage, or 0 if no stage row is
        // found, which Score then words as hidden.
        var score = type switch
        {
            WorldGroupRankingType.player_rank => Player.Player.Rank,
            WorldGroupRankingType.produce_stage =>
                MasterDataManager.Current.ProduceStage.FirstOrDefault(EntityRepository.Get<ProduceEntity>().ClearedMaxStageId)?.Order ?? 0,
            _ => deck?.TotalBattlePoint ?? 0,
        };
        // The place is searched for in the given list, so a player who is missing from it gets 0.
        var place = list.FirstOrDefault(IsMine)?.ranking ?? 0;
        return new(place, Player.Player.name, Score(type, score)) { Note = NoteFor(place, list.Length, deck?.DeckName) };
    }

    /// <summary>Every own performer of that kind: those in the list by their place, then the others by their Presence.</summary>
    public static RankingLine[] MyUnits(WorldGroupRankingPlayerRanking[] list, int subUnitId) => [..
        from unit in EntityRepository.Get<PlayerUnitEntity>().SubUnits
        where unit.character.unit_id == subUnitId
        let place = list.FirstOrDefault(entry => entry.player_sub_unit_id == unit.id && IsMine(entry))?.ranking ?? 0
        orderby place == 0, place, unit.character.total_battle_point descending
        select new RankingLine(place, unit.Avatar?.FullName ?? "", Number(unit.character.total_battle_point))
        {
            // The performer's own data fills the line, so it is complete even when no entry of the
            // list matches.
            Unit = new(unit),
            IsMine = true,
            Note = NoteFor(place, list.Length, youKey: "ranking.yours"),
        }];

    public static RankingLine Of(GuildRankingGuildRanking entry, GuildRankingType type)
    {
        // The member limit comes from the master row for the guild's level, and reads 0 if there
        // is no such row.
        var room = MasterDataManager.Current.GuildLevel.FirstWith(row => row.Level, entry.guild_level)?.MaxMemberNumber ?? 0;
        // Decides both flags: the player's own guild is marked, and its line does not open the
        // guild.
        var isMine = entry.guild_id == EntityRepository.Get<GuildEntity>().Guild.guild_id;
        return new(entry.rank, entry.guild_name, Score(type, entry.guild_level, entry.total_battle_point))
        {
            Guild = entry,
            IsMine = isMine,
            OpensGuild = !isMine,
            Note = LocalizationText.Format("rankings.guild.note", entry.guild_level, entry.current_member_number, room,
                entry.invite_message),
        };
    }

    public static RankingLine MyGuild(GuildRankingResponse response, GuildRankingType type)
    {
        // Without a guild the line ends here, before guild or personal_ranking is read.
        if (!response.is_guild_member)
            return new(0, LocalizationText.Get("card.no_guild"), "");
        var (guild, own) = (response.guild, response.personal_ranking);
        // The rank counts only while ranked_in is set; otherwise 0 makes NoteFor report the guild
        // as unlisted.
        var place = own.ranked_in ? own.rank : 0;
        // The Guild built here carries just the two icon ids for drawing the crest. Its other
        // fields hold defaults, so don't read an id or a level from it.
        return new(place, guild.guild_name, Score(type, own.guild_level, own.total_battle_point))
        {
            Guild = new GuildRankingGuildRanking
            {
                guild_icon_id = guild.guild_icon_id,
                guild_icon_background_id = guild.guild_icon_background_id,
            },
            Note = NoteFor(place, response.ranking_list.Length),
        };
    }

    static bool IsMine(WorldGroupRankingPlayerRanking entry) => Player.IsMyself(entry.player_id, entry.world_id);

    static string NoteFor(int place, int listed, string? about = null, string youKey = "ranking.you")
    {
        // An unlisted place is worded with the one just behind the list: 100 entries give 101, and
        // an empty list gives 1.
        var standing = place > 0
            ? LocalizationText.Get(youKey)
            : LocalizationText.Format("TownRankingLayer-OutOfRanking", listed + 1);
        return about is null ? standing : $"{standing} · {about}";
    }

    /// <summary>
    /// For stages both callers must pass a number that StageName understands: Of passes the entry's
    /// score, Mine the stage's Order.
    /// </summary>
    static string Score(WorldGroupRankingType type, long score) => type switch
    {
        WorldGroupRankingType.player_rank => LocalizationText.Format("rankings.rank", score),
        WorldGroupRankingType.produce_stage => score > 0 ? CommonStageLock.StageName((int)score) : LocalizationText.Get("card.hidden"),
        _ => Number(score),
    };

    /// <summary>
    /// Takes both figures and uses one, so callers need not know which of them the type ranks by.
    /// </summary>
    static string Score(GuildRankingType type, int level, long presence) =>
        type == GuildRankingType.guild_level ? LocalizationText.Format("rankings.level", level) : Number(presence);

    static string Number(long value) => LocalizationText.Format("format_separator", value);
}
