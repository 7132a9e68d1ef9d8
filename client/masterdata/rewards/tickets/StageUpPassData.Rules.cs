/*
 * Resolves a pass to its buffs and totals them by type.
 */
namespace MasterData;

public sealed partial class StageUpPassData
{
    public StageUpPassBuffData[] Buffs => field ??= Tables.StageUpPassBuff.AllWith(row => row.EffectGroupId, EffectGroupId);

    /// <summary>
    /// Rows of one type add up, so 10 and 20 give 30; a pass without that type gives 0.
    /// </summary>
    public float GetBuffValue(StageUpPassBuffType type) => Buffs.Where(buff => buff.BuffType == type).Sum(buff => buff.BuffValue);
}
