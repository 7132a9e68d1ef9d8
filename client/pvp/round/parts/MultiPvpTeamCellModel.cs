/*
 * Builds the models that a list of teams shows. SideOf gives one side of a live lamp, taking
 * attackers from Visitors and defenders from Guards, and adds the latest result from the history
 * while that is being shown. Of makes a model from a single history entry. Names, ranks, oil
 * counts and the release obstacle are not stored but looked up in the map, the Strays' settings
 * and the server time at each reading, so they can change during the life of a record.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>A team at a lamp, now or in its history.</summary>
/// <param name="Player">Null for the Strays.</param>
public sealed record MultiPvpTeamCellModel(
    MultiPvpMultiPvpBattleGroupPlayer? Player, MultiPvpAvatarThumbnailModel[] Units, MultiPvpSiteData? Site, bool IsAttack)
{
    public int NpcSettingId { get; init; }
    public long DeckId { get; init; }
    public DateTimeOffset ArrivalScheduleAt { get; init; }

    /// <summary>Only for a team that is on stage, or next to be.</summary>
    public int? Stamina { get; init; }

    public int ComboCount { get; init; }
    public bool? IsWin { get; init; }
    public bool IsHistory { get; init; }

    /// <summary>Only for a team that is on guard.</summary>
    public MultiPvpSiteDetail? GuardedSite { get; init; }

    public bool IsMySelf => Player is { IsMySelf: true };
    /// <summary>
    /// Guards and history entries leave the arrival time at its default, the earliest possible
    /// date, and so count as arrived.
    /// </summary>
    public bool IsArrival => ArrivalScheduleAt <= ServerDateTime.Now;
    public string PlayerName => Player?.name ?? Strays(NpcSettingId)?.NpcName ?? "";
    public int PlayerRank => Player?.rank ?? Strays(NpcSettingId)?.NpcRank ?? 0;
    public long TotalPower => Units.Sum(unit => unit.TotalPower);
    /// <summary>
    /// A unit that the map does not hold counts as 0.
    /// </summary>
    public IEnumerable<int> UseableCounts => Units.Select(unit => Map.GetUnit(unit.PlayerSubUnitId)?.useable_count ?? 0);

    /// <summary>The key of the reason why these guards cannot be called back now, or null.</summary>
    public string? ReleaseObstacle => GuardedSite switch
    {
        _ when UseableCounts.All(count => count == 0) => "TownMultiPvpSiteDetail-CanNotReleaseNotUseableCountMessage",
        { IsSiteReplacing: true } => "TownMultiPvpSiteDetail-CanNotReleaseBattleWaitingMessage",
        { } site when site.IsArrival || ServerDateTime.Now < site.BattleResultEndAt =>
            "TownMultiPvpSiteDetail-CanNotReleaseInBattleMessage",
        _ => null,
    };

    public static MultiPvpTeamCellModel Of(MultiPvpSiteHistory history, bool isAttack)
    {
        // For defense_win, the defender gets true != false, a win, and the attacker true != true,
        // a loss. Any other status turns this round and counts as a win for the attacker.
        var isWin = (history.ProgressStatus == MultiPvpProgressStatus.defense_win) != isAttack;
        var (player, units) = isAttack
            ? (Map.GetPlayer(history.attack_player_id, history.attack_world_id), history.attack_deck_units)
            : (Map.GetPlayer(history.defense_player_id, history.defense_world_id), history.defense_deck_units);
        return new(player, [.. units.Select(unit => MultiPvpAvatarThumbnailModel.Of(unit, history.defense_npc_deck_id))], history.Site,
            isAttack)
        {
            // The history has one combo count, which is given to the winning side. The losing side
            // gets 0.
            NpcSettingId = history.defense_npc_setting_id, IsHistory = true, IsWin = isWin, ComboCount = isWin ? history.combo_count : 0,
        };
    }

    /// <summary>One side of a lamp, in the order in which it plays. While a result is shown, those who lost it come first.</summary>
    public static MultiPvpTeamCellModel[] SideOf(MultiPvpSiteDetail detail, bool isAttack)
    {
        MultiPvpTeamCellModel[] teams = [.. isAttack ? Visitors(detail) : Guards(detail)];
        if (!detail.IsBattleResult)
            return teams;
        var past = Of(detail.last_site_history, isAttack);
        // If this side won and still has teams, its first team is marked as the winner in place,
        // so it is not listed twice. Otherwise the team from the history goes in front: a loser X
        // before A and B gives X, A, B.
        return past.IsWin == true && teams is [var winners, .. var rest] ? [winners with { IsWin = true }, .. rest] : [past, .. teams];
    }

    /// <summary>
    /// Stamina is given only to the first entry in order, and only once it has arrived. For the
    /// others it stays null, which hides their gauge.
    /// </summary>
    static IEnumerable<MultiPvpTeamCellModel> Visitors(MultiPvpSiteDetail detail) => detail.OrderedSiteEntries.Select((entry, index) =>
        new MultiPvpTeamCellModel(Map.GetPlayer(entry.player_id, entry.world_id), UnitsOf(entry.deck_units), detail.Site, IsAttack: true)
        {
            DeckId = entry.id,
            ArrivalScheduleAt = entry.ArrivalScheduleAt,
            ComboCount = entry.combo_count,
            Stamina = index == 0 && entry.IsArrival ? entry.stamina : null,
        });

    static IEnumerable<MultiPvpTeamCellModel> Guards(MultiPvpSiteDetail detail)
    {
        var (info, owner) = (detail.site_defense_info, Map.GetPlayer(detail.owner_player_id, detail.owner_world_id));
        // The deck id is widened to long so that these pairs have the same type as those of the
        // players' decks and can be joined to them.
        var strays = info.npc_deck_ids.Select(id => (Id: (long)id, Units: MasterDataManager.Current.MultiPvpNpcUnit
            .Where(row => row.NpcDeckId == id).OrderBy(row => row.Order).Select(MultiPvpAvatarThumbnailModel.Of).ToArray()));
        // Players' decks come before those of the Strays. The lamp has one stamina and one combo
        // count for its defence, and both belong to the first deck in this order.
        return info.decks.Select(deck => (Id: deck.multi_pvp_play_deck_id, Units: UnitsOf(deck.deck_units))).Concat(strays)
            .Select((deck, index) => new MultiPvpTeamCellModel(owner, deck.Units, detail.Site, IsAttack: false)
            {
                DeckId = deck.Id,
                GuardedSite = detail,
                NpcSettingId = Map.GetNpcSettingId(detail.site_id),
                Stamina = index == 0 ? info.stamina : null,
                ComboCount = index == 0 ? info.combo_count : 0,
            });
    }

    static MultiPvpAvatarThumbnailModel[] UnitsOf(MultiPvpPlayerMultiPvpSubUnit[] units) =>
        [.. units.Select(MultiPvpAvatarThumbnailModel.Of)];
}
