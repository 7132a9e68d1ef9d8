/*
 * Holds one weighted outcome of the talent type table in breeding: BonusItemId and the base and
 * consumed types form the case, ToTalentType is a candidate result and Weight its relative weight.
 */
namespace MasterData;

public sealed partial class BreedTalentTypeTableData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///unit/*breed.xlsx#姫型割り振り表";

    public int Id { get; } = row.Int();
    public int BonusItemId { get; } = row.Int();
    public UnitTalentType BaseTalentType { get; } = row.Enum<UnitTalentType>();
    public UnitTalentType ConsumedTalentType { get; } = row.Enum<UnitTalentType>();
    public UnitTalentType ToTalentType { get; } = row.Enum<UnitTalentType>();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
