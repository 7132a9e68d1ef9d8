namespace Korvane.Network.Models;

/// <summary>One unit before and after an answer.</summary>
public sealed record UnitUpdateDifference(UnitPlayerSubUnit BeforeSub, UnitPlayerSubUnit AfterSub)
{
    public void ShowParameterBox() => Broker.Default.Publish(new ShowParameterBoxMessage(BeforeSub, AfterSub));

    /// <summary>The battle skills that were learned or rose a level.</summary>
    public long[] GetNewBattleSkillIds() =>
        [.. AfterSub.character.BattleSkillLevels.Except(BeforeSub.character.BattleSkillLevels).Select(level => level.BattleSkillId)];

    public int[] GetNewPassiveSkillIds() => [.. AfterSub.character.passive_skill_ids.Except(BeforeSub.character.passive_skill_ids)];
}
