using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>Asks for the map whenever it is known to change, also while other views cover it.</summary>
public sealed class MultiPvpMapUpdateHandler : Component
{
    static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(3), PauseAfterFailure = TimeSpan.FromSeconds(30);

    readonly SerialDisposable schedule = new();
    readonly Holders requesting = new();
    DateTimeOffset notBefore;
    bool isEndBattleOnce;

    static TimeSpan CountingTime => TimeSpan.FromSeconds(MultiPvpSettingType.give_ranking_point_seconds.ToValue());

    /// <summary>Declined while one is under way, before the day's play, and after the one that follows its last count.</summary>
    public void RequestMapUpdate(Action? done = null)
    {
        var now = ServerDateTime.Now;
        if (requesting.Any || isEndBattleOnce)
            return;
        if (now < Round.StartBattlePhaseAt)
        {
            notBefore = Round.StartBattlePhaseAt;
            RegisterUpdateSchedule();
            return;
        }
        var request = new MultiPvpMapDifferenceRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId,
            last_log_display_at = Round.GetLastDisplayAtString(),
            last_log_id = Round.LastLogId,
        };
        this.Send(request, _ => Finish(), onGivenUp: () => Pause(PauseAfterFailure), isBlockTap: false).Holding(requesting.Hold(this));

        void Finish()
        {
            isEndBattleOnce = now > Round.EndBattlePhaseAt + CountingTime;
            Pause(ShortestPause);
            done?.Invoke();
        }
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<UpdateMultiPvpMapNextRequestAtMessage>(_ => RegisterUpdateSchedule()).AddTo(this);
        TownBroker.Current.Subscribe<ForceRequestMapUpdateMessage>(_ => RequestMapUpdate()).AddTo(this);
        Pause(TimeSpan.Zero);
    }

    protected override void OnDestroyed() => schedule.Dispose();

    void Pause(TimeSpan pause)
    {
        notBefore = ServerDateTime.Now + pause;
        RegisterUpdateSchedule();
    }

    void RegisterUpdateSchedule()
    {
        DateTimeOffset[] counts = Entry.IsCurrentInBattle
            ? [Round.StartMiddlePointPhaseAt + CountingTime, Round.EndBattlePhaseAt + CountingTime] : [];
        var next = counts.Where(moment => moment > ServerDateTime.Now).Append(Map.NextRequestAt)
            .Where(moment => !moment.IsDefault()).DefaultIfEmpty().Min();
        schedule.Disposable = next.IsDefault() || isEndBattleOnce ? null
            : ServerTimer.At(next > notBefore ? next : notBefore, () => RequestMapUpdate());
    }
}
