/*
 * Describes the Lamp Round from the tables, the clock and the player's stage lineup. GroupOf
 * decides whether it is open to the player; Overview hands out its id and Top demands the same id
 * back. Team supplies the units both to Top and to Deck, so the two show the same cast.
 */
namespace Korvane.Services;

/// <summary>Whoever has the rank plays both halves of every week of a season, with the front of their stage cast.</summary>
static class LampRoundHandlers
{
    const long BattleGroupId = 1;

    static readonly TimeSpan PollingInterval = TimeSpan.FromMinutes(1);

    /// <summary>
    /// Read from the first row of the table, so that row must exist.
    /// </summary>
    static int League => (int)Tables.MultiPvpLeague[0].League;

    public static MultiPvpTopResponse Top(MultiPvpTopRequest request, Call call)
    {
        // The second test is needed because a closed round has group 0, which a request for group
        // 0 would match.
        if (request.multi_pvp_battle_group_id != GroupOf(call) || GroupOf(call) == 0)
            throw new Refusal("Korvane.MultiPvp.UnavailableTimeError");
        var sites = Tables.MultiPvpSite.AllWith(site => site.MapId, Tables.MultiPvpMap[0].Id);
        // The player comes first and so gets the first starting site below.
        var group = Townsfolk.People.Take(3).Select(other => other.AsPlayer(call.Player, call.Now)).Prepend(call.Player);
        // Zip stops at the shorter side: with three starting sites, the third of the townsfolk is
        // left out.
        return new()
        {
            result = new()
            {
                battle_group_league = League,
                battle_group_server_level = 1,
                next_request_at = (call.Now + PollingInterval).ToISOString(),
                site_info = [.. sites.Select(site => new MultiPvpSiteForMap { site_id = site.Id })],
                battle_group_players = [.. group.Zip(sites.Where(site => site.StartPosition), Describe)],
                player_multi_pvp_sub_units = [.. Team(call.Player).Select(unit => new MultiPvpPlayerMultiPvpSubUnitForTop
                {
                    useable_count = MultiPvpSettingType.max_unit_useable_count.ToValue(),
                    player_sub_unit = new()
                    {
                        player_sub_unit_id = unit.id,
                        avatar_id = unit.character.avatar_id,
                        total_battle_point = (int)unit.character.total_battle_point,
                    },
                })],
            },
        };
    }

    /// <summary>
    /// By the game's date, not the calendar's: Monday to Wednesday is the first half, Thursday to
    /// Sunday the second.
    /// </summary>
    public static MultiPvpOverview Overview(Call call) => new()
    {
        league = League,
        multi_pvp_battle_group_id = GroupOf(call),
        exists_usable_unit = GroupOf(call) != 0,
        current_multi_pvp_entry = new() { is_first_half = call.Now.GameDate.DayOfWeek is >= DayOfWeek.Monday and <= DayOfWeek.Wednesday },
        next_multi_pvp_entry = new() { is_first_half = true },
    };

    public static DeckPlayerMultiPvpDeck Deck(Player player) => new()
    {
        player_deck_units = [.. Team(player).Select(unit => new DeckMultiPvpDeckPlayerDeckUnit { player_sub_unit_id = unit.id })],
    };

    /// <summary>
    /// 0 without the unlock or outside every season; callers take it as closed.
    /// </summary>
    static long GroupOf(Call call) => call.Player.HasUnlocked(PlayerRankBonusType.unlock_multi_pvp)
        && Tables.MultiPvpSeason.Any(season => season.IsDateTimeWithinPeriod(call.Now)) ? BattleGroupId : 0;

    /// <summary>
    /// The first members of the stage lineup, up to the limit set; a shorter lineup gives fewer.
    /// </summary>
    static IEnumerable<UnitPlayerSubUnit> Team(Player player) =>
        player.Describe(player.LineupFor(GameMode.stage)).Take(MultiPvpSettingType.max_deck_select_count.ToValue());

    static MultiPvpMultiPvpBattleGroupPlayer Describe(Player player, MultiPvpSiteData start) => new()
    {
        matching_id = start.Id,
        multi_pvp_site_ids = [start.Id],
        player_id = player.Id,
        world_id = player.WorldId,
        name = player.Name,
        rank = player.Rank,
        profile_icon_id = player.Profile.IconId,
        profile_icon_frame_id = player.Profile.IconFrameId,
        week_multi_pvp_battle_group_rank = 1,
    };
}
