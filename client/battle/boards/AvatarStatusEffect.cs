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
        var (buff, debuff) = (Has(BattleUnitStateCategoryType.buff), Has(BattleUnitStateCategoryType.debuff));
        specialEffect.SetEnabled(Has(BattleUnitStateCategoryType.special));
        if (buff && debuff && swapping is not null)
            return;
        swapping?.Dispose();
        swapping = buff && debuff ? Timers.Every(buffDebuffChangeSeconds, Swap).AddTo(this) : null;
        buffEffect.SetEnabled(buff);
        debuffEffect.SetEnabled(debuff && !buff);

        bool Has(BattleUnitStateCategoryType category) => statusList.Any(status => status.IsValid && status.UnitState.Category == category);
    }

    public void Clear() => Play([]);

    protected override void OnCreated() => Clear();

    protected override void OnDisabled() => Clear();

    void Swap()
    {
        debuffEffect.SetEnabled(buffEffect.IsEnabled);
        buffEffect.SetEnabled(!buffEffect.IsEnabled);
    }
}
