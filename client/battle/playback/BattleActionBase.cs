namespace Korvane.Town.Battle;

/// <summary>An entry of the timeline. Executing changes the avatars; playing shows that, and is left out when catching up.</summary>
public abstract class BattleActionBase(int startMilliseconds)
{
    public int StartMilliseconds => startMilliseconds;

    /// <summary>Its line of the log, once it has been executed.</summary>
    public LogCell.Parameter? LogCellParameter { get; private set; }

    public void SetLogCellParameter(LogCell.Parameter parameter) => LogCellParameter = parameter;
}

public sealed class BattleTurnAction(int startMilliseconds, int turnNumber) : BattleActionBase(startMilliseconds)
{
    public int TurnNumber => turnNumber;

    public void Execute(StateContextBase context)
    {
        SetLogCellParameter(new(LocalizationText.Format("BattleLog-Turn", turnNumber), LogCell.ParameterType.Turn));
        context.CurrentTurnNumber = turnNumber;
    }

    public void Play(StateContextBase context) =>
        context.BattleLayerBase.SetTurnNumber(context.CurrentTurnNumber, isAnimation: context.CurrentTurnNumber == 1);
}

public sealed class BattleEndSkillAction(int startMilliseconds, Avatar avatar) : BattleActionBase(startMilliseconds)
{
    public Avatar Avatar => avatar;

    public void Execute() => avatar.SetUsingSkill(false);

    public void Play(StateContextBase context) => context.BattleLayerBase.SetEndSkillAction(avatar);
}
