/*
 * Holds the player's side of the guild war's tour and tells in which period of it a given moment
 * falls. The battle list fills the schedule, status, season and rankings, and the server lookup
 * fills the guilds of the battle group; each answer overwrites what the one before it left. The
 * badge is not stored but worked out on each call from this state, the server clock and a date
 * kept in the settings. The messages published on a change carry no data, so a receiver has to
 * read the new state from here.
 */
using System.Globalization;

namespace Korvane.Network.Entities;

/// <summary>The guild war: here the tour, its periods and badges; the live map and the chat are in the other parts.</summary>
public sealed partial class GvgEntity(GvgSchedule schedule, GvgTourStatusType tourStatusType, bool isParticipant) : Entity<GvgEntity>
{
    public GvgSchedule Schedule { get; private set; } = schedule;
    public GvgTourStatusType TourStatusType { get; private set; } = tourStatusType;
    public bool IsParticipant { get; private set; } = isParticipant;
    public int BattleGroupId { get; private set; }
    public BattleListResponseGvgCurrentSeason? CurrentSeason { get; private set; }
    public int CurrentWeekNumber { get; private set; }
    public GvgRankingInfo CurrentWeekRanking { get; private set; } = new();
    public int CurrentPlayerTourPoint { get; private set; }
    public GvgRankingInfo PreviousSeasonRanking { get; private set; } = new();
    public int PreviousSeasonPlayerTourPoint { get; private set; }
    public int[] ReceivedPlayerRewardIds { get; private set; } = [];
    public int SiteGroupId { get; private set; }
    public int ServerLevel { get; private set; }

    /// <summary>The guilds of the battle group; null until its server has been looked up.</summary>
    public GuildMinimumGuildInfo[]? Guilds { get; private set; }

    /// <summary>The player's guild is still the one with which they were matched.</summary>
    public bool IsCurrentGuildWhenMatching { get; private set; }

    /// <summary>The map on show is that of the player's own battle group.</summary>
    public bool IsOwnTour { get; private set; }

    public int WatchBattleGroupId { get; private set; }
    /// <summary>
    /// Without a guild this is false, even if the last battle list named the player a participant.
    /// </summary>
    public bool IsTodayTourActiveAndParticipant => TourStatusType == GvgTourStatusType.active && IsParticipant && OwnGuildId != 0;

    /// <summary>
    /// Looked up again on each read; with no guild entity it is 0, which stands for having no
    /// guild.
    /// </summary>
    static long OwnGuildId => EntityRepository.Get<GuildEntity>()?.Guild.guild_id ?? 0;

    /// <summary>
    /// The key under which the tour counts as seen. It is saved and compared as text, so the
    /// invariant culture keeps it the same under any language setting.
    /// </summary>
    string DeclareWarDate => Schedule.DeclareWarStartAt.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    public void Update(BattleListResponse response)
    {
        var tour = response.gvg;
        (Schedule, TourStatusType, IsParticipant) = (tour.schedule, tour.TourStatusType, tour.is_gvg_participant);
        (BattleGroupId, CurrentSeason, CurrentWeekNumber) = (tour.current_battle_group_id, tour.current_season, tour.current_week_number);
        (CurrentWeekRanking, CurrentPlayerTourPoint) = (tour.current_season_ranking, tour.current_season_total_tour_point);
        (PreviousSeasonRanking, PreviousSeasonPlayerTourPoint) = (tour.previous_season_ranking, tour.previous_season_total_tour_point);
        ReceivedPlayerRewardIds = tour.current_season_player_reward_ids;
        // Comes after all the assignments, so that a receiver that reads the entity finds the new
        // tour complete.
        AnnounceParticipation();
    }

    public void Update(GvgGetServerResponse response)
    {
        (Guilds, ServerLevel, SiteGroupId) = (response.guild_list_in_battle_group, response.server_level, response.site_group_id);
        IsCurrentGuildWhenMatching = response.is_matching_current_guild_equals;
    }

    /// <summary>
    /// The comparison is made once, against the group of the latest battle list, so that list has
    /// to be applied first.
    /// </summary>
    public void UpdateIsOwnTour(int battleGroupId) => IsOwnTour = battleGroupId == BattleGroupId;

    public void UpdateWatchBattleGroupId(int battleGroupId) => WatchBattleGroupId = battleGroupId;

    /// <summary>
    /// Leaves the schedule and the status as they are; the cleared flag alone is enough to turn the
    /// badge off.
    /// </summary>
    public void CancelParticipation()
    {
        (IsParticipant, IsNeedRequestChatMessages) = (false, false);
        chat.Clear();
        AnnounceParticipation();
    }

    public bool IsDeclareWarWithInPeriod(DateTimeOffset date) => Schedule.DeclareWarStartAt <= date && date <= Schedule.DeclareWarEndAt;

    /// <summary>
    /// Both ends are excluded because the neighbouring periods include them. If declaring ends at
    /// 10:00 and the conquest starts at 12:00, then 10:00 is still declaring, 11:00 falls here and
    /// 12:00 is already conquest.
    /// </summary>
    public bool IsPreConquerWithInPeriod(DateTimeOffset date) => Schedule.DeclareWarEndAt < date && date < Schedule.ConquerStartAt;

    public bool IsConquerWithInPeriod(DateTimeOffset date) => Schedule.ConquerStartAt <= date && date <= Schedule.ConquerEndAt;

    /// <summary>In season, not suspended, and not the game's Sunday.</summary>
    public bool IsOpenDay(DateTimeOffset date) =>
        MasterDataManager.Current.GvgSeason.Any(season => season.IsWithinPeriod(date))
        && !Schedule.IsWithinSuspensionWeek(date) && !Schedule.IsWithinSuspensionDay(date)
        && GameDay.Of(date).DayOfWeek != DayOfWeek.Sunday;

    public bool IsBadge() => IsGvgButtonBadge();

    /// <summary>All through the conquest, and while war may be declared until the map has been seen.</summary>
    public bool IsGvgButtonBadge()
    {
        // Read once, so that both period checks judge the same moment.
        var now = ServerDateTime.Now;
        // The conquest test ignores the saved date, so a badge put out while war could be declared
        // comes back when the conquest starts.
        return IsTodayTourActiveAndParticipant && (IsConquerWithInPeriod(now)
            || (IsDeclareWarWithInPeriod(now) && Settings.GetString(PlayerPrefsKeys.GvgBadgeDate) != DeclareWarDate));
    }

    /// <summary>The map has been seen.</summary>
    public void UpdateBadge()
    {
        // Saved before the message goes out, so that a badge worked out in response already counts
        // the map as seen. A tour that starts on another day no longer matches and lights the
        // badge again.
        Settings.SetString(PlayerPrefsKeys.GvgBadgeDate, DeclareWarDate);
        Broker.Default.Publish(new UpdateGvgBadgeMessage());
    }

    static void AnnounceParticipation()
    {
        Broker.Default.Publish(new UpdateGvgBadgeMessage());
        Broker.Default.Publish(new UpdateGvgParticipant());
    }
}
