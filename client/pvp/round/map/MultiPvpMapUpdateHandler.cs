using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>
/// Asks for the map whenever it is known to change, and turns the music at the bounds of the day's play. It lives as long as the map's
/// view stands on the stack, since the map's own layer is unloaded when enough other views cover it.
/// </summary>
public sealed class MultiPvpMapUpdateHandler : Component
{
    static readonly TimeSpan ShortestPause = TimeSpan.FromSeconds(3), PauseAfterFailure = TimeSpan.FromSeconds(30);

    readonly SerialDisposable schedule = new();
    readonly SerialDisposable musicChange = new();
    readonly Holders requesting = new();
    IView? checkExistenceView;
    DateTimeOffset notBefore;
    bool isEndBattleOnce;

    /// <summary>The lamps are counted so long after the bell.</summary>
    public static TimeSpan CountingTime => TimeSpan.FromSeconds(MultiPvpSettingType.give_ranking_point_seconds.ToValue());

    /// <summary>Each time that the map is shown.</summary>
    public void Initialize(IView? mapView)
    {
        checkExistenceView = mapView;
        SetupBgm();
    }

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
        Broker.Default.Subscribe<ViewExit>(message => EndWith(message.View)).AddTo(this);
        Broker.Default.Subscribe<ViewTerminate>(message => EndWith(message.View)).AddTo(this);
        Broker.Default.Publish(new GlobalHeaderChatButtonActiveMessage(IsActive: false));
        Pause(TimeSpan.Zero);
    }

    protected override void OnDestroyed()
    {
        schedule.Dispose();
        musicChange.Dispose();
        Broker.Default.Publish(new GlobalHeaderChatButtonActiveMessage(IsActive: true));
    }

    void EndWith(IView view)
    {
        if (view == checkExistenceView)
            Node.Destroy();
    }

    void SetupBgm()
    {
        // A replay has its own music, and whoever opened it gives this one back.
        if (ViewDirector.Current.TopView is not { Name: "Battle" })
            PlayBgm();
        // The play includes its last instant, so the timer fires just after it.
        DateTimeOffset[] bounds = Entry.IsCurrentInBattle ? [Round.StartBattlePhaseAt, Round.EndBattlePhaseAt.AddTicks(1)] : [];
        var next = Array.Find(bounds, moment => moment > ServerDateTime.Now);
        musicChange.Disposable = next.IsDefault() ? null : ServerTimer.At(next, SetupBgm);
    }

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
