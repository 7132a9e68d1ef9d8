/*
 * Combines the sign-in overview, the deck, the master data and the server clock into what screens
 * ask about the map war: whether the player can enter, which phase and map apply, and which badges
 * are lit. Most answers are calculated on reading, so they follow the clock without a message.
 * Update methods write into the one Overview object and then mostly publish, so that subscribers
 * read again. The map itself, and the refilling of units during battle days, are handled by the
 * other half of the class.
 */
using Korvane.Town.MultiPvp;

namespace Korvane.Network.Entities;

/// <summary>The player's standing in the weekly map war: entry, deck, the phases of the day, and badges.</summary>
public sealed partial class MultiPvpEntity : Entity<MultiPvpEntity>
{
    /// <summary>
    /// With two phases a day, the second battle day gives 2 * 2 - 1 = 3 before the middle point and
    /// 4 from it on.
    /// </summary>
    public const int NumberOfPhaseCountPerDay = 2;

    /// <summary>
    /// Overview must be set first, since BattleGroupId and the entries are read from it. The
    /// recovery points are tried with the end first, so when both have passed, the later one is
    /// remembered; when neither has, lastRecoveredAt keeps its default.
    /// </summary>
    public MultiPvpEntity(MultiPvpOverview overview, DeckPlayerMultiPvpDeck deck)
    {
        Overview = overview;
        lastLogDisplay = LastLogDisplay.Load(BattleGroupId);
        UpdateDeck(deck.player_deck_units, deck.deck_link_player_sub_unit_ids);
        // What the server has refilled before sign-in must not be refilled again here.
        if (IsMatched && CurrentEntry.IsCurrentInBattle)
            lastRecoveredAt = new[] { EndBattlePhaseAt, StartMiddlePointPhaseAt }.FirstOrDefault(point => point < ServerDateTime.Now);
        // Lit while the coming week is not the one whose number ViewedEntry last stored. It is
        // therefore lit again when a new week comes up at a later sign-in.
        IsEntryBadgeOn = NextWeek is not null && Settings.GetInt(PlayerPrefsKeys.MultiPvpLastViewEntryWeekNumber) != NextWeek.WeekNumber;
    }

    public MultiPvpOverview Overview { get; }
    public long BattleGroupId => Overview.multi_pvp_battle_group_id;
    /// <summary>
    /// A battle group id of 0 means that the player has not been matched.
    /// </summary>
    public bool IsMatched => BattleGroupId != 0;
    public int CurrentLimitedMissionPoint => Overview.limited_mission_point;
    public bool CanEntryByLimitedMission => CurrentLimitedMissionPoint >= MultiPvpSettingType.mission_achieved_count_threshold.ToValue();
    public bool CanEntryByDeck => DeckPlayerUnits.Count >= MultiPvpSettingType.min_deck_select_count.ToValue();
    public IReadOnlyList<DeckMultiPvpDeckPlayerDeckUnit> DeckPlayerUnits { get; private set; } = [];
    public IReadOnlyList<int> DeckLinkPlayerSubUnitIds { get; private set; } = [];

    /// <summary>
    /// Chosen once, when the entity is created. If seasons overlap, the one that started first
    /// wins; with none running it is null.
    /// </summary>
    public MultiPvpSeasonData? CurrentSeason { get; } =
        MasterDataManager.Current.MultiPvpSeason.Where(season => season.IsWithinPeriod).MinBy(season => season.StartDate);

    /// <summary>
    /// Created on first use and then kept, so later reads return the same week even after the clock
    /// has passed it. A null result is not kept and is tried again on the next read.
    /// </summary>
    public MultiPvpWeek? CurrentWeek => field ??= MultiPvpWeek.CreateCurrentWeek(CurrentEntry.is_first_half);
    public MultiPvpWeek? NextWeek => field ??= MultiPvpWeek.CreateNextWeek(Overview.next_multi_pvp_entry.is_first_half);
    public MultiPvpWeek? LastWeek => field ??= MultiPvpWeek.CreateLastWeek(CurrentEntry.is_first_half);
    public DateTimeOffset NextEntryEndAt => NextWeek?.EndEntryAt ?? default;

    public DateTimeOffset StartBattlePhaseAt => MultiPvpTimeSettingType.game_start_phase_time.ToDateTime();
    public DateTimeOffset StartMiddlePointPhaseAt => MultiPvpTimeSettingType.game_phase_time.ToDateTime();
    public DateTimeOffset EndBattlePhaseAt => MultiPvpTimeSettingType.game_end_phase_time.ToDateTime();
    /// <summary>
    /// Both ends belong to the phase.
    /// </summary>
    public bool IsInBattlePhase => StartBattlePhaseAt <= ServerDateTime.Now && ServerDateTime.Now <= EndBattlePhaseAt;

    /// <summary>Counted from 1 over the battle days, each of which is split at the middle point; 0 on other days.</summary>
    public int CurrentPhaseCount => IsMatched && CurrentEntry.Today is { } today
        ? today.Day * NumberOfPhaseCountPerDay - (ServerDateTime.Now < StartMiddlePointPhaseAt ? 1 : 0)
        : 0;

    /// <summary>Last week's map stays on show until the player's half begins.</summary>
    public int MapId => CurrentWeek is null ? 0 : (IsBeforeOwnHalf ? LastWeek : CurrentWeek)?.MultiPvpMap?.Id ?? 0;

    /// <summary>The player has qualified for the second half and waits to be matched.</summary>
    public bool IsStandbyMatchingFriday =>
        CurrentSeason is not null && !IsMatched && !CurrentEntry.is_first_half && IsBeforeOwnHalf
        && CanEntryByDeck && Overview.IsArchivedPrevWeekLimitedMissionPoint;

    public bool IsEntryBadgeOn { get; private set; }
    /// <summary>
    /// Needs all four at once: a match, a unit with uses left, the battle hours, and an entry that
    /// is in battle now.
    /// </summary>
    public bool IsContentsBadgeOn => IsMatched && Overview.exists_usable_unit && IsInBattlePhase && CurrentEntry.IsCurrentInBattle;

    /// <summary>
    /// Lit when the deck has room, may be edited now, and the player owns a unit to put in it. The
    /// scan of owned units stands last, so that it runs only if the cheaper checks pass.
    /// </summary>
    public bool IsEditBadgeOn =>
        DeckPlayerUnits.Count < MultiPvpSettingType.max_deck_select_count.ToValue()
        && MultiPvpUtility.GetEditMode() == UnitEditMode.Editable
        && EntityRepository.Get<PlayerUnitEntity>().SubUnits.Any(unit => !IsDeckUnit(unit.id));

    public bool IsGlobalMenuBadgeOn =>
        !PlayerRankBonusType.unlock_multi_pvp.IsLocked() && (IsContentsBadgeOn || IsEntryBadgeOn || IsEditBadgeOn);

    MultiPvpOverviewEntry CurrentEntry => Overview.current_multi_pvp_entry;
    /// <summary>
    /// False when there is no current week, so MapId and the standby check need no further test for
    /// it.
    /// </summary>
    bool IsBeforeOwnHalf => CurrentWeek is { } week && ServerDateTime.Now < CurrentEntry.GetStartAt(week.StartAt.Date);

    /// <summary>
    /// Link units count as taken too, although they are not part of DeckPlayerUnits and so do not
    /// count towards its minimum or maximum size.
    /// </summary>
    public bool IsDeckUnit(int playerSubUnitId) =>
        DeckPlayerUnits.Any(unit => unit.player_sub_unit_id == playerSubUnitId) || DeckLinkPlayerSubUnitIds.Contains(playerSubUnitId);

    /// <summary>
    /// Publishes the badge message as well, because the edit badge depends on the size and members
    /// of the deck.
    /// </summary>
    public void UpdateDeck(DeckMultiPvpDeckPlayerDeckUnit[] deckPlayerUnits, int[] deckLinkPlayerSubUnitIds)
    {
        (DeckPlayerUnits, DeckLinkPlayerSubUnitIds) = (deckPlayerUnits, deckLinkPlayerSubUnitIds);
        Broker.Default.Publish(new UpdateMultiPvpDeckMessage());
        Broker.Default.Publish(new UpdateMultiPvpBadgeMessage());
    }

    public void Update(BattleListResponse response)
    {
        Overview.is_multi_pvp_maintenance = response.is_multi_pvp_maintenance;
        Overview.is_multi_pvp_suspension = response.is_multi_pvp_suspension;
        Broker.Default.Publish(new UpdateMultiPvpOverviewMessage());
    }

    /// <summary>The sign-in has told the player's own place and points, which change with every count of the lamps.</summary>
    public void Update(MultiPvpRankingSeasonResponse response)
    {
        var player = EntityRepository.Get<PlayerEntity>();
        var own = response.ranking_players.FirstOrDefault(row => player.IsMyself(row.player_id, row.world_id));
        // If the player is not among the rows, the place and points known so far stay.
        if (own is not null)
            (Overview.league_ranking, Overview.season_ranking_point) = (own.league_ranking, own.point);
    }

    public void Update(MultiPvpUpdateEntryResponse response)
    {
        // NextWeek keeps the half it was created with, so changing the overview alone would not
        // reach it. Both are changed before the message goes out.
        NextWeek?.UpdateIsFirstHalf(response.is_first_half);
        Overview.next_multi_pvp_entry.is_first_half = response.is_first_half;
        Broker.Default.Publish(new UpdateMultiPvpNextEntryMessage());
    }

    /// <summary>
    /// Adds the points locally, so that CanEntryByLimitedMission can turn true without a new
    /// overview. With 30 points, one mission worth 10 and one unknown id, the result is 40: the
    /// unknown id is logged and adds 0. Other categories change nothing.
    /// </summary>
    public void ReceivedMissions(MissionCategory category, int[] missionIds)
    {
        if (category == MissionCategory.limited)
            Overview.limited_mission_point +=
                missionIds.Sum(id => MasterDataManager.Current.LimitedMission.FirstOrDefaultWithErrorLog(id)?.Point ?? 0);
    }

    public void ViewedEntry()
    {
        IsEntryBadgeOn = false;
        // The constructor compares against this number at the next sign-in; 0 is stored when there
        // is no next week.
        Settings.SetInt(PlayerPrefsKeys.MultiPvpLastViewEntryWeekNumber, NextWeek?.WeekNumber ?? 0);
        Broker.Default.Publish(new UpdateMultiPvpBadgeMessage());
    }
}
