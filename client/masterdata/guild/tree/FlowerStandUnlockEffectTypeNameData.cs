/*
 * Loads the display name of one effect type in column order. ToName searches by UnlockEffectType,
 * so Id plays no part in that lookup.
 */
namespace MasterData;

/// <summary>The display name of an effect kind.</summary>
public sealed partial class FlowerStandUnlockEffectTypeNameData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#解放効果タイプ";

    public int Id { get; } = row.Int();
    public FlowerStandUnlockEffectType UnlockEffectType { get; } = row.Enum<FlowerStandUnlockEffectType>();
    public string Name { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
