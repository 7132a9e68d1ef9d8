/*
 * Plays one timeline up to twice, first for the daily and then for the weekly result. Play runs as
 * a coroutine and waits until the timeline stops; meanwhile a UIEvent message from that timeline
 * pauses it, and OnNext resumes it.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The places of the day and of the week that have ended. Each pair of cards waits at its timeline's marker for a click.</summary>
public sealed class RankingEffectCanvas : Component
{
    public Timeline timeline = null!;
    public Text titleText = null!;
    public RankingInformation personalInformation = null!;
    public RankingInformation groupInformation = null!;

    public IEnumerator Play(GuildRaidRankingResultResponse response)
    {
        foreach (var (ranking, titleKey) in new[] { (response.daily, "catch.places.daily"), (response.weekly, "catch.places.weekly") })
        {
            // A period is passed over only if both the player and the guild have reward group 0;
            // one of them is enough to show both cards.
            if (ranking.player_ranking_result.player_reward_group_id == 0 && ranking.guild_ranking_result.player_reward_group_id == 0)
                continue;
            Node.SetActive(true);
            titleText.SetLocalizationKey(titleKey);
            personalInformation.Setup(ranking.player_ranking_result);
            groupInformation.Setup(ranking.guild_ranking_result);
            timeline.Replay();
            // A paused timeline is not a stopped one, so the wait lasts through the pause until
            // OnNext.
            yield return Wait.Until(() => timeline.State == PlayState.Stopped);
        }
        Node.SetActive(false);
    }

    public void OnNext()
    {
        if (timeline.State == PlayState.Paused)
            timeline.Resume();
    }

    protected override void OnCreated() => Broker.Default.Subscribe<UITimelineMessage>(message =>
    {
        if (message.MessageType == PublishMessageType.UIEvent && message.OwnerObject == timeline.Node)
            timeline.Pause();
    }).AddTo(this);
}
