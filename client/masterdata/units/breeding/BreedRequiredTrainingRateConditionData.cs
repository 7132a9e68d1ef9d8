/*
 * Sets the training rate that breeding requires at one avatar rarity, so a rarity's condition is a
 * row and not code.
 */
namespace MasterData;

public sealed partial class BreedRequiredTrainingRateConditionData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#ブリード実行の必要トレーニング割合条件";

    public int Id { get; } = row.Int();
    public AvatarRarity Rarity { get; } = row.Enum<AvatarRarity>();
    public float RequiredTrainingRate { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
