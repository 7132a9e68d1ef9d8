/*
 * Opens each round of the loop. MainRoutine waits for StartRequest to bring a show, moves the
 * battle clock to where that show already stands, draws it if a view is there, and sends Action
 * once the opening has passed. Until then isStartWait tells OnActivate whether a view that comes
 * has a show to look at or only the waiting picture.
 */
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Produce;

/// <summary>Asks for a show, catches up with it and waits out its opening.</summary>
public sealed class StartState : ProduceStateBase
{
    bool isStartWait;

    protected override void Enter()
    {
        base.Enter();
        (isStartWait, Context.CurrentTurnNumber) = (false, 0);
        Context.Director.StartRoutine(MainRoutine());
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        View.SetAvatarInteractable(false, isIgnoreButton: false);
        View.SetCountDown(0, isAnimation: false);
        View.ShowAvatarThumbnail(isStartWait);
        if (!isStartWait)
            View.SetWaiting();
    }

    protected override void OnStartFailed()
    {
        if (Context.IsActive)
            View.SetWaiting();
    }

    IEnumerator MainRoutine()
    {
        yield return StartRequest();
        // Without a show, or without master data for its stage, no event is sent, and the machine
        // stays in this state.
        if (Context is not { CurrentStageData: { } stage, ProduceStageStart: { } show })
            yield break;
        // Only a choice that has come true is dropped; one made for another stage while the
        // request ran is kept for the next.
        if (StateContext.NextStageId == stage.Id)
            StateContext.NextStageId = ProduceStageBase.EmptyStageId;
        Broker.Default.Publish(new StartProduce(stage.Id));

        // Each show has the log to itself; lines that nobody came to read would pile up for ever.
        Context.StockMessageLogs.Clear();
        SetStartLog();
        // A show that began 20 seconds ago starts its clock at 20000, and SkipBattleAction then
        // runs on that clock.
        StartBattleTimeCalculation((int)(ServerDateTime.Now - show.StartTime).TotalMilliseconds);
        SkipBattleAction();
        if (Context.IsActive)
        {
            View.SetStageInformation(stage);
            ShowBattle();
            View.SetAvatarInteractable(false, isIgnoreButton: false);
            View.SetStart(Context.UseCharacterIds);
            StopBgm();
        }
        isStartWait = true;
        while (Context.CurrentBattleMilliseconds <= Context.BattleResult.BattleResource.BattleStartMilliseconds)
            yield return null;
        Send(StateEventId.Action);
    }
}
