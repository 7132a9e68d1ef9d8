/*
 * Holds the breakthrough limit of one rarity. It has no Id, so avatars find it by Rarity.
 */
namespace MasterData;

public sealed partial class AvatarRaritySettingData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///unit/*sub_unit.xlsx#レアリティ設定";

    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public int MaxBreakthroughCount { get; } = row.Int();
}
