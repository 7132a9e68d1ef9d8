/*
 * Shows the guild's rank and points and opens the ranking or the rewards. Setup stores the event
 * and must run before a button is clicked, since the listeners read it only then. The two word
 * methods are static, so other screens can word ranks and points alike.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The guild's place and points in All Hands, with the ways to the ranking and to the prizes.</summary>
public sealed class GameEventGuildRanking : Component
{
    public Text rankText = null!;
    public Text totalPointText = null!;
    public CommonPushButton rankingButton = null!;
    public CommonPushButton rewardButton = null!;

    GameEventRaidInfo gameEvent = null!;

    /// <summary>
    /// An unfinished aggregation goes before any rank. Otherwise rank 0 means none, and rank 12 is
    /// put into "RankN".
    /// </summary>
    public static string RankWords(int rank, AggregationStatus status) => LocalizationText.Format(
        status == AggregationStatus.non_aggregated ? "GameEventGuildEventRanking-Aggregating" : rank == 0 ? "RankNone" : "RankN", rank);

    /// <summary>
    /// Points of 0 are shown as a number; only the status can replace them with words.
    /// </summary>
    public static string PointWords(int points, AggregationStatus status) => LocalizationText.Format(
        status == AggregationStatus.non_aggregated ? "GameEventGuildEventRanking-Aggregating" : "kinds.points", points);

    /// <summary>It hides itself for an event of another kind.</summary>
    public void Setup(GameEventRaidInfo gameEvent)
    {
        this.gameEvent = gameEvent;
        var guild = gameEvent.guild_event;
        Node.SetActive(gameEvent is { IsGuildEvent: true, IsGuildJoined: true });
        rankText.Value = RankWords(guild.rank, (AggregationStatus)guild.ranking_status);
        totalPointText.Value = PointWords(guild.total_guild_point, (AggregationStatus)guild.ranking_status);
    }

    protected override void OnCreated()
    {
        // The ranking is asked for at each click and opens with the answer, while the rewards use
        // the figures already held.
        rankingButton.OnClickUp.AddListener(() => this.SendToEvent(
            new GameEventGuildEventRankingIndexRequest { raid_id = gameEvent.raid_id },
            answer => ViewDirector.Current.Push(
                "TownGameEventGuildEventRanking", new GuildEventRankingProperties { Response = answer })));
        rewardButton.OnClickUp.AddListener(() => GameEventUtility.ShowPointRewardDialog(
            gameEvent.raid_id, gameEvent.guild_event.total_guild_point, gameEvent.guild_event.rank,
            (AggregationStatus)gameEvent.guild_event.ranking_status));
    }
}
