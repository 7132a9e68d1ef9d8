/*
 * Plays the timeline for a rank gained, with the old and new rank in two hearts. Play is a
 * coroutine: it fills in the texts, starts the timeline, and ends when its time reaches the
 * duration.
 */
namespace Korvane.Town.PresentParty;

/// <summary>The show from one rank to another. It ends standing still, until the screen puts it away.</summary>
public sealed class PresentPartyRankupEffectAnimation : Component
{
    public const string RankUpVoiceId = "RankUpVoice";

    public Timeline rankUpDirector = null!;
    public PresentPartyRankHeart beforeRankHeart = null!;
    public PresentPartyRankHeart afterRankHeart = null!;
    public Text commentText = null!;

    public IEnumerator Play(PresentPartyRankData beforeRank, PresentPartyRankData afterRank, Action onRankUpVoice)
    {
        // Subscribed before the timeline starts, so that an early voice event is not missed. It is
        // disposed when the coroutine ends, so a later show does not call this callback again.
        using var voice = Broker.Default.Receive<UITimelineMessage>()
            .Where(message => message.IsMatchUIEvent(RankUpVoiceId)).Subscribe(_ => onRankUpVoice());
        beforeRankHeart.Setup(beforeRank);
        afterRankHeart.Setup(afterRank);
        commentText.SetLocalizationKey(
            afterRank.IsMaxRank ? "Eff_PresentPartyRankup-RankMaxComment" : "Eff_PresentPartyRankup-RankUpComment");
        rankUpDirector.Stop();
        rankUpDirector.Play();
        yield return Wait.Until(() => rankUpDirector.Time >= rankUpDirector.Duration);
    }
}
