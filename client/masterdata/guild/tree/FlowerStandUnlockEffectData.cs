/*
 * Loads one unlocked effect in column order.
 */
namespace MasterData;

/// <summary>One effect unlocked at a flower stand level.</summary>
public sealed partial class FlowerStandUnlockEffectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#レベルごとの解放効果";

    public int Id { get; } = row.Int();
    public int FlowerStandLevelId { get; } = row.Int();
    public FlowerStandUnlockEffectType UnlockEffectType { get; } = row.Enum<FlowerStandUnlockEffectType>();
    /// <summary>
    /// Its meaning depends on UnlockEffectType: for guild_login_bonus it is a reward group id, not
    /// an amount.
    /// </summary>
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
