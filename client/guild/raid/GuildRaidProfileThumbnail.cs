/*
 * Shows one player's raid turn, either as a line of the ranking or as an entry of the history.
 * Both public set-ups go through the private Setup, which fills the shared parts and stores the
 * time of the attack. A timer started at creation keeps the "time ago" text current from that
 * stored time.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>One turn at the line. It holds the state on for the player's own.</summary>
public sealed class GuildRaidProfileThumbnail : InfiniteGridCell
{
    const int Medallists = 3;

    public ProfileThumbnail thumbnail = null!;
    public Text playerNameText = null!;
    public Text timeText = null!;
    public Text scoreText = null!;
    public CommonRankingEmblem top3Image = null!;
    public Node horizontalLineObj = null!;

    DateTimeOffset attackedAt;

    public void SetupRanking(GuildRaidDailyMaxDamageRanking line)
    {
        Setup(line.attack_player, line.AttackedAt, line.damage, isSeparation: false);
        // Places 1 to 3 get an emblem; from place 4 on it is hidden.
        top3Image.Node.SetActive(line.ranking <= Medallists);
        top3Image.Setup(line.ranking);
    }

    /// <param name="isSeparation">It is the first of an earlier day.</param>
    public void SetupHistory(GuildRaidDamageLog log, bool isSeparation) =>
        Setup(log.attack_player, log.AttackedAt, log.damage, isSeparation);

    /// <summary>
    /// Runs once a minute for as long as the cell exists, whichever turn it shows.
    /// </summary>
    protected override void OnCreated() => Timers.Every(TimeSpan.SecondsPerMinute, UpdateTime).AddTo(this);

    void Setup(GuildRaidAttackPlayer player, DateTimeOffset at, long damage, bool isSeparation)
    {
        (attackedAt, playerNameText.Value) = (at, player.name);
        // Without this call the text would show the previous turn's age until the timer next
        // fires.
        UpdateTime();
        scoreText.Set(damage);
        thumbnail.SetupIconById(player.profile_icon_id);
        thumbnail.SetupIconFrameById(player.profile_icon_frame_id);
        // Set on each call, also to false, because a cell may have carried the line for another
        // turn.
        horizontalLineObj.SetActive(isSeparation);
        Node.SetState(States.On, player.player_id == PlayerEntity.PlayerId);
    }

    void UpdateTime() => timeText.Value = TimeUtility.GetTimeAgoString(attackedAt);
}
