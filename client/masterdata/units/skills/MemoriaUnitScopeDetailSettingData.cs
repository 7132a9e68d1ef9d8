/*
 * One scope condition of memoria skills as a table row, its columns read in declaration order.
 */
namespace MasterData;

public sealed partial class MemoriaUnitScopeDetailSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///memoria/*memoria_skill.xlsx#ユニットスコープ詳細設定";

    public int Id { get; } = row.Int();
    public int TargetGroupId { get; } = row.Int();
    public int GroupNumber { get; } = row.Int();
    public MemoriaAvatarIdentificationType AvatarIdentificationType { get; } = row.Enum<MemoriaAvatarIdentificationType>();
    /// <summary>
    /// An id or an enum number, depending on AvatarIdentificationType.
    /// </summary>
    public int Value { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
