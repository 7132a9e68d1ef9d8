/*
 * Names the favourite character for one season and week. CharacterBonusGroupId leads to the stat
 * effects, which GvgCharacterBonusEffectData holds under the same group id.
 */
namespace MasterData;

/// <summary>The favourite character of a week.</summary>
public sealed partial class GvgCharacterBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*tour.xlsx#ベストキャラ";

    public int Id { get; } = row.Int();
    public int SeasonId { get; } = row.Int();
    public int WeekNumber { get; } = row.Int();
    public int CharacterId { get; } = row.Int();
    public int CharacterBonusGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
