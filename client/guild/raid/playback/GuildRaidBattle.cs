/*
 * Plays a finished turn from the server's response; nothing is decided here. TownGuildRaidLayer
 * runs Play, which goes through the damage results in order, feeding a cut-in, a party thumbnail
 * and the score counter for each, and ends once both cut-ins are done. Apart from that, OnCreated
 * listens for timeline messages and answers the damage one with the hit effect.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>Plays a turn back: the pulls come in pairs, from the left and from the right, while the counter climbs.</summary>
public sealed class GuildRaidBattle : Component
{
    public float initialDelayTime = 0.5f;
    public float finishDelayTime = 0.5f;
    public float fromLeftToRightInterval = 0.2f;
    public float fromRightToLeftInterval = 1.5f;
    public GuildRaidSkillCutin skillCutinLeft = null!;
    public GuildRaidSkillCutin skillCutinRight = null!;
    public Timeline startTimeline = null!;
    public Timeline damageTimeline = null!;
    public GuildRaidBattlePVCounter scoreCounter = null!;
    public List<GuildRaidPartyThumbnail> thumbnails = [];
    public string damageMessageId = "Damage";

    public IEnumerator Play(GuildRaidBattleResponse response, Action startBattleCamera)
    {
        Node.SetActive(true);
        Node.Alpha = 1;
        GuildRaidPartyThumbnail.SetupAll(thumbnails);
        scoreCounter.Initialize(response.before_max_damage);
        startTimeline.Replay();
        yield return Wait.While(() => startTimeline.IsPlaying);
        startBattleCamera();
        yield return Wait.Seconds(initialDelayTime);

        // The results name team positions, so the units are looked up by position and not by
        // index.
        var (front, total) = (GuildRaidUtility.GetGuildRaidFrontDeckUnits(), 0L);
        foreach (var (index, result) in response.damage_results.Index())
        {
            var isLeft = index % 2 == 0;
            // A position without a unit shows no cut-in, but its damage still counts below, so the
            // total stays right.
            if (front.UnitAt(result.position)?.Character.unit_id is { } subUnitId)
            {
                thumbnails.FirstWith(one => one.TeamPosition, result.position)?.PlayAnimation();
                (isLeft ? skillCutinLeft : skillCutinRight).Play(subUnitId, result.is_critical, result.damage);
                if (index == 0)
                    VoicePlayType.GuildRaidCutin.Play(subUnitId);
            }
            scoreCounter.UpdateScore(total += result.damage);
            // The short wait follows a left pull and the long one a right pull, which makes the
            // pairs. With the default values four pulls take 0.2 + 1.5 + 0.2 + 1.5 = 3.4 seconds.
            yield return Wait.Seconds(isLeft ? fromLeftToRightInterval : fromRightToLeftInterval);
        }
        yield return Wait.Until(() => skillCutinLeft.IsDone && skillCutinRight.IsDone);
        scoreCounter.FinishBattleAnimation();
        yield return Wait.Seconds(finishDelayTime);
    }

    protected override void OnCreated() => Broker.Default.Subscribe<UITimelineMessage>(message =>
    {
        // Timeline messages come over a shared broker, so those with another id, or arriving while
        // the playback is off, are passed over.
        if (!IsActiveAndEnabled || message.MessageId != damageMessageId)
            return;
        damageTimeline.Replay();
        TownBroker.Current.Publish(new GuildRaidDamageEffectMessage());
    }).AddTo(this);
}
