/*
 * Shows the step up to the Earn level found by the unit's id; without one the texts stay
 * untouched.
 */
namespace Korvane.Town.Member;

/// <summary>The show of a new Busking Level.</summary>
public sealed class TownMemberEarnLevelUpEffectLayer : MilestoneLayer<TownMemberEarnLevelUpEffectProperties>
{
    public Text beforeLevelText = null!;
    public Text afterLevelText = null!;
    public Text multiplierText = null!;

    protected override void Show(UnitPlayerSubUnit unit)
    {
        if (EntityRepository.Get<PlayerProduceEarnEntity>().GetSubUnit(unit.id)?.EarnLevel is not { } level)
            return;
        // Derived as one less than the level now reached: 5 shows 4.
        beforeLevelText.Set(level.Level - 1);
        afterLevelText.Set(level.LevelToString);
        multiplierText.Set(level.Bonus);
    }
}
