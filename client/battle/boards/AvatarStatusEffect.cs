/*
 * Switches three emitters according to the valid states in the list given to Play. Special runs
 * independently of the other two. When buff and debuff are both present, buff starts and a timer
 * calls Swap to alternate them; otherwise the timer is disposed. Creation and disabling both clear
 * everything.
 */
namespace Korvane.Town.Battle;

/// <summary>What drifts about a unit under good, bad and special states. Good and bad take turns.</summary>
public sealed class AvatarStatusEffect : Component
{
    public EmissionSwitch buffEffect = null!;
    public EmissionSwitch debuffEffect = null!;
    public EmissionSwitch specialEffect = null!;
    public float buffDebuffChangeSeconds = 3;

    IDisposable? swapping;

    public void Play(IReadOnlyList<AvatarStatus> statusList)
    {
        var (buff, debuff) = (Has(statusList, BattleUnitStateCategoryType.buff), Has(statusList, BattleUnitStateCategoryType.debuff));
        specialEffect.SetEnabled(Has(statusList, BattleUnitStateCategoryType.special));
        // Leaves the running timer alone, so frequent updates don't restart the interval or jump
        // back to buff.
        if (buff && debuff && swapping is not null)
            return;
        swapping?.Dispose();
        swapping = buff && debuff ? Timers.Every(buffDebuffChangeSeconds, Swap).AddTo(this) : null;
        buffEffect.SetEnabled(buff);
        debuffEffect.SetEnabled(debuff && !buff);
    }

    public void Clear() => Play([]);

    protected override void OnCreated() => Clear();

    protected override void OnDisabled() => Clear();

    static bool Has(IReadOnlyList<AvatarStatus> statusList, BattleUnitStateCategoryType category)
    {
        for (var i = 0; i < statusList.Count; i++)
        {
            if (statusList[i].IsValid && statusList[i].UnitState.Category == category)
                return true;
        }
        return false;
    }

    void Swap()
    {
        // Debuff must take buff's old value before buff flips; in the other order both would end
        // up equal.
        debuffEffect.SetEnabled(buffEffect.IsEnabled);
        buffEffect.SetEnabled(!buffEffect.IsEnabled);
    }
}
