/*
 * Picks the pool for each kind of effect and takes one out of it. Nothing plays yet: the caller
 * must call Play, and ActionEffectComplete later returns the effect to its pool. Each pool's
 * prototype has to be of the type asked for here, because Spawn casts to it.
 */
namespace Korvane.Town.Battle;

/// <summary>All numbers and bursts of a battle, by kind.</summary>
public sealed class CommonActionEffectSpawner : Component
{
    public ActionEffectPool damageEffectPool = null!;
    public ActionEffectPool criticalDamageEffectPool = null!;
    public ActionEffectPool slipDamageEffectPool = null!;
    public ActionEffectPool missEffectPool = null!;
    public ActionEffectPool hpRecoveryEffectPool = null!;
    public ActionEffectPool spRecoveryEffectPool = null!;
    public ActionEffectPool clearEffectPool = null!;
    [Below] public List<UnitStateEffectPool> unitStateEffectPools = [];

    public DamageEffect SpawnDamageEffect() => damageEffectPool.Spawn<DamageEffect>();
    public DamageEffect SpawnCriticalDamageEffect() => criticalDamageEffectPool.Spawn<DamageEffect>();
    public DamageEffect SpawnSlipDamageEffect() => slipDamageEffectPool.Spawn<DamageEffect>();
    public MissEffect SpawnMissEffect() => missEffectPool.Spawn<MissEffect>();
    public RecoveryEffect SpawnHpRecoveryEffect() => hpRecoveryEffectPool.Spawn<RecoveryEffect>();
    public RecoveryEffect SpawnSpRecoveryEffect() => spRecoveryEffectPool.Spawn<RecoveryEffect>();
    public BuffDebuffEffect SpawnClearEffect() => clearEffectPool.Spawn<BuffDebuffEffect>();

    /// <summary>
    /// Returns null for none, and also, after logging an error, for a kind that no pool lists, so
    /// callers must check. If several pools list a kind, the first one serves it.
    /// </summary>
    public BuffDebuffEffect? SpawnUnitStateEffect(BattleUnitStatePlayEffectType effectType)
    {
        if (effectType == BattleUnitStatePlayEffectType.none)
            return null;
        var pool = unitStateEffectPools.Find(pool => pool.effectTypes.Contains(effectType));
        if (pool is null)
            Log.Error($"{effectType}のエフェクトは存在しません。");
        return pool?.Spawn<BuffDebuffEffect>();
    }
}
