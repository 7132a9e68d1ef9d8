/*
 * Reaches the stand and level of an effect through its level row.
 */
namespace MasterData;

public sealed partial class FlowerStandUnlockEffectData
{
    public FlowerStandLevelData? FlowerStandLevel => field ??= Tables.FlowerStandLevel.FirstOrDefaultWithErrorLog(FlowerStandLevelId);

    /// <summary>
    /// Reads 0 when the level row is not found.
    /// </summary>
    public int FlowerStandId => FlowerStandLevel?.FlowerStandId ?? 0;

    public int Level => FlowerStandLevel?.Level ?? 0;
}
