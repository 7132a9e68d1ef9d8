/*
 * Plays the guild event's part as a chain: StartAnimation only starts the gauge, whose Ended event
 * starts the point count, and the end of that count makes the part done.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The guild event's part: the damage drains, and then the points for the guild count up.</summary>
public sealed class GameEventLiveResultGuildEventCountup : GameEventResultPart
{
    public GameEventLapGauge laps = null!;
    public GameEventRewardCountUpAnimation pointValue = null!;

    public override RaidType RaidType => RaidType.guild_event;
    public override bool IsDone => pointValue.IsComplete;

    public override void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse response)
    {
        // Any other response becomes null here, which gives no damage, a maximum of 100 and no
        // points.
        var battle = response as IGameEventGuildEventBattleResponse;
        laps.Setup(battle?.DamageRate ?? 0, battle?.HpMaxRate ?? 100);
        laps.Ended += pointValue.CountUp;
        pointValue.SetTo(battle?.EventPoint ?? 0);
    }

    public override void StartAnimation() => laps.Play();

    public override void SkipAnimation()
    {
        laps.Complete();
        // IsDone hangs on this count, not on the gauge.
        pointValue.Complete();
    }
}
