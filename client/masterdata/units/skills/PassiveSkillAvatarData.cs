/*
 * Links a passive skill to an avatar and a breakthrough number; the columns are read in the order
 * of the properties.
 */
namespace MasterData;

public sealed partial class PassiveSkillAvatarData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///skill/*skill.xlsx#パッシブスキルアバター";

    public int Id { get; } = row.Int();
    public int PassiveSkillId { get; } = row.Int();
    public int AvatarId { get; } = row.Int();
    public int Breakthrough { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
