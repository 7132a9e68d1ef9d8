namespace Korvane.Town.Battle;

public sealed class ResultState : BattleStateBase
{
    protected override void Enter()
    {
        base.Enter();
        Layer.SetAvatarInteractable(isInteractable: false, isIgnoreButton: true);
        Layer.SetResult();
        SetAppealGaugeUIByResult();
        SetResultLog();
        SetMessageLogsFromStock();
        if (Context.BattleResult is ProduceBossStartResponse { IsFirstClear: true })
            Layer.PushLog(LogCell.Parameter.Of("BattleLog-AddBossChallenge"));
    }

    // The fight's music is over, and what follows it needs no help.
    protected override void OnActivate() { }
}
