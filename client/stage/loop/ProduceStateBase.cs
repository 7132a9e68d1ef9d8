using Korvane.Town.Battle;

namespace Korvane.Town.Produce;

/// <summary>A state of the loop. Its clock is the server's, so it keeps its place however long the frames stand still.</summary>
public abstract class ProduceStateBase : StateBase<StateContext>
{
    const float LongestRetrySeconds = 30;

    protected TownResidentProduceLayer View => Context.ResidentProduceLayer;

    protected override void Enter()
    {
        Listen<ProduceActive>(OnActive);
        Listen<NextChallengeProduce>(message => StateContext.NextStageId = message.StageId);
        Listen<ProducePause>(message =>
        {
            if (message.IsPause)
                OnPause();
            else
                OnResume();
        });
    }

    protected override void StartBattleTimeCalculation(int offsetTime)
    {
        base.StartBattleTimeCalculation(offsetTime);
        Context.PrevTime = ServerDateTime.Now;
    }

    protected override void UpdateBattleMilliseconds()
    {
        var now = ServerDateTime.Now;
        // The computer's clock may have been ahead, and is right again.
        var elapsed = Math.Max(0, (now - Context.PrevTime).TotalMilliseconds);
        Context.PrevTime = now;
        if (Context.IsBattleTimeCalculation)
            Context.CurrentBattleMilliseconds += (float)elapsed;
        if (Context.IsDanceTimeCalculation)
            Context.CurrentDanceMilliseconds += elapsed;
    }

    /// <summary>The view has come: it shows the loop as it stands now.</summary>
    protected virtual void OnActivate()
    {
        StopBgm();
        if (Context.CurrentStageData is not { } stage)
            return;
        View.SetStageInformation(stage);
        ShowBattle();
    }

    protected virtual void OnPause() { }

    protected virtual void OnResume() => UpdateBattleMilliseconds();

    protected void ShowBattle()
    {
        SetAvatarUI();
        SetAppealGaugeUI(isPercentageOnly: false);
        SetMessageLogsFromStock();
    }

    protected static void StopBgm(float seconds = BgmFadeSeconds) => SoundManager.Current.StopBGM(time: seconds);

    protected void SetBgm()
    {
        StopBgm();
        SetBgm((float)(Context.CurrentDanceMilliseconds / 1000));
    }

    /// <summary>
    /// Asks until there is a show or requests are stopped, each time after a longer wait. All tries have one id: if an answer was lost on
    /// its way, it comes again with all that it paid for an absence. If none was given yet, the player's latest choice counts.
    /// </summary>
    protected IEnumerator StartRequest()
    {
        Context.ProduceStageStart = null;
        var headers = new CustomHeaders();
        for (var retrySeconds = 1f; !Context.Director.IsStopApiRequest; retrySeconds = Math.Min(2 * retrySeconds, LongestRetrySeconds))
        {
            var request = new ProduceStageStartRequest
            {
                CustomHeaders = headers,
                changed_stage_id = StateContext.NextStageId,
                is_stage_changed = StateContext.NextStageId != ProduceStageBase.EmptyStageId,
            };
            var order = WebRoutine.Create(request, AppService.GetDeviceId());
            yield return order;
            if (order is { Result: WebApiResult.Success, Response: { } response })
            {
                (Context.BattleResult, Context.ProduceStageStart) = (response, response);
                yield break;
            }
            OnStartFailed();
            var retryAt = Time.Unscaled + retrySeconds;
            var handling = AppTasksSupervisor.AsyncApiErrorHandle(order.ErrorResponse?.ErrorCode);
            yield return Wait.Until(() => handling.IsDone || handling.IsError);
            if (handling.Result?.Logic == ErrorLogicType.UniqueHandle)
                yield return EndRequest();
            // A choice that the server will not have must not lead back to the title each time.
            if (handling.Result?.NameType == ErrorNameType.LocalImpossibleRequestError)
                StateContext.NextStageId = ProduceStageBase.EmptyStageId;
            yield return Wait.Until(() => Time.Unscaled >= retryAt);
        }
    }

    protected virtual void OnStartFailed() { }

    /// <summary>
    /// Is sent twice at most, since an answer that is lost on its way has props in it. The next start pays for a show whose end never
    /// arrived.
    /// </summary>
    protected IEnumerator EndRequest()
    {
        (Context.IsAlreadyExecutedEnd, Context.Reward) = (false, null);
        var order = WebRoutine.Create(new ProduceStageEndRequest(), AppService.GetDeviceId());
        for (var tries = 2; tries > 0 && !Context.Director.IsStopApiRequest; tries--)
        {
            order.Reset();
            yield return order;
            if (order is { Result: WebApiResult.Success, Response: { } response })
            {
                Context.Reward = response.reward;
                yield break;
            }
            var handling = AppTasksSupervisor.AsyncApiErrorHandle(order.ErrorResponse?.ErrorCode);
            yield return Wait.Until(() => handling.IsDone || handling.IsError);
            Context.IsAlreadyExecutedEnd = handling.Result?.NameType == ErrorNameType.KorvaneProduceAlreadyExecutedEndProgressError;
            if (order.Result == WebApiResult.MustErrorHandle)
                yield break;
        }
    }

    void OnActive(ProduceActive message)
    {
        Context.IsActive = message.IsActive;
        if (message.ResidentProduceLayer is not { } view)
        {
            Subscriptions.Clear();
            return;
        }
        Context.BattleLayerBase = view;
        if (message.IsActive)
            OnActivate();
    }
}
