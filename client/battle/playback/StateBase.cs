using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Battle;

/// <summary>What every state of a playback can do: keep the clock, execute, play and skip entries, and hand things to the screen.</summary>
public abstract partial class StateBase<TContext> : StateMachine<TContext>.State where TContext : StateContextBase
{
    protected const float BgmFadeSeconds = .5f;

    /// <summary>Emptied whenever the state is left.</summary>
    protected CompositeDisposable Subscriptions { get; } = [];

    protected static AppTasksSupervisor AppTasksSupervisor => ComponentLocator.Get<AppTasksSupervisor>();

    BattleLayerBase View => Context.BattleLayerBase;

    protected override void Update() => UpdateBattleMilliseconds();

    protected override void Exit() => Subscriptions.Clear();

    /// <summary>Hears the playback's own broker until the state is left or its owner is gone.</summary>
    protected void Listen<TMessage>(Action<TMessage> handler) =>
        Subscriptions.Add(Context.Broker.Subscribe(handler).AddTo(Context.OwnerBehaviour));

    protected void Send(StateEventId eventId) => Machine.Send((int)eventId);

    protected virtual void StartBattleTimeCalculation(int offsetTime) =>
        (Context.CurrentBattleMilliseconds, Context.IsBattleTimeCalculation) = (offsetTime, true);

    protected virtual void UpdateBattleMilliseconds()
    {
        if (Context.IsBattleTimeCalculation)
            Context.CurrentBattleMilliseconds += Time.Delta * 1000;
    }

    /// <summary>Hands over each entry when the clock reaches it, until none is left.</summary>
    protected IEnumerator BattleActionRoutine(Action<BattleActionBase> onBattleAction)
    {
        while (Context.BattleActions.Count > 0)
        {
            if (TakeDueAction() is { } action)
                onBattleAction(action);
            else
                yield return null;
        }
    }

    /// <summary>Executes all that is due without showing it. Its lines go into the stock.</summary>
    protected void SkipBattleAction()
    {
        while (TakeDueAction() is { } action)
        {
            ExecutionBattleAction(action);
            if (action.LogCellParameter is { } line)
                Context.StockMessageLogs.Add(line);
        }
    }

    /// <summary>Jumps to the end of the battle and redraws the screen as it stands then.</summary>
    protected void SkipToEnd()
    {
        Context.CurrentBattleMilliseconds = Context.BattleResult.BattleEndMilliseconds;
        SkipBattleAction();
        SetAvatarUI();
        SetAppealGaugeUI(isPercentageOnly: false);
        SetMessageLogsFromStock();
        View.SetTurnNumber(Context.CurrentTurnNumber, isAnimation: false);
    }

    protected void ExecutionBattleAction(BattleActionBase? action)
    {
        switch (action)
        {
            case BattleEndSkillAction end:
                end.Execute();
                return;
            case BattleTurnAction turn:
                turn.Execute(Context);
                break;
            case BattleEffectAction effect:
                effect.Setup(Context.Avatars);
                EffectHandlers.Execute(effect, Context);
                break;
            default:
                return;
        }
        Context.AppealGaugeCalculator.Calculation(Context.RemainingTurnNumber);
    }

    /// <summary>Shows an entry that has been executed.</summary>
    protected void PlayBattleAction(BattleActionBase action)
    {
        if (action is BattleEffectAction effect)
            EffectHandlers.Play(effect, Context);
        (action as BattleTurnAction)?.Play(Context);
        (action as BattleEndSkillAction)?.Play(Context);
        if (action.LogCellParameter is { } line)
            View.PushLog(line);
        SetAppealGaugeUI(isPercentageOnly: true);
    }

    protected void SetAvatarUI() => View.SetAvatar(
        Context.GetAvatars(isPlayer: true, FieldType.Forward), Context.GetAvatars(isPlayer: false, FieldType.Forward),
        Context.GetAvatars(isPlayer: true, FieldType.Reserve), CountReserve(isPlayer: true),
        Context.GetAvatars(isPlayer: false, FieldType.Reserve), CountReserve(isPlayer: false),
        Context.IsEnabledBossSkeleton);

    protected void LoadSkeleton()
    {
        View.LoadSkeletons([.. Context.Avatars.Where(avatar => avatar.IsPlayer).Select(avatar => avatar.SkeletonId)]);
        View.LoadBossSkeleton(Context.BossSkeletonId);
    }

    protected IEnumerator WaitLoadSkeleton()
    {
        while (View.IsLoadingSkeleton)
            yield return null;
    }

    /// <param name="isPercentageOnly">Moves the gauge if the last entry changed it, instead of setting it up anew.</param>
    protected void SetAppealGaugeUI(bool isPercentageOnly)
    {
        var gauge = Context.AppealGaugeCalculator;
        if (!isPercentageOnly)
            SetAppealGauge(gauge.Percentage);
        else if (gauge.HasMoved)
            View.SetAppealPercentage(gauge.Percentage, isPlayerSide: gauge.CurrentRatio > gauge.PreviousRatio);
    }

    protected void SetAppealGaugeUIByResult() => SetAppealGauge(Context.IsLeftWin ? MaxAppealGaugePercentage : MinAppealGaugePercentage);

    /// <param name="startTime">Seconds into the piece.</param>
    protected int SetBgm(float startTime)
    {
        var handle = SoundManager.Current.PlayBGMFromResource(View.GetBgmCue(), startTime: startTime);
        OnSetBgm();
        return handle;
    }

    protected virtual void OnSetBgm() { }

    BattleActionBase? TakeDueAction()
    {
        if (Context.BattleActions is not [var head, ..] || head.StartMilliseconds > Context.CurrentBattleMilliseconds)
            return null;
        Context.BattleActions.RemoveAt(0);
        Context.ExecutionBattleActions.Add(head);
        return head;
    }

    int CountReserve(bool isPlayer) =>
        Context.Avatars.Count(avatar => avatar.IsPlayer == isPlayer && avatar.DefaultFieldType == FieldType.Reserve);

    void SetAppealGauge(int percentage) =>
        View.SetAppealGauge(percentage, Context.PlayerRank, Context.EnemyRank, Context.BattleResult.GameMode);
}
