/*
 * Loads one guild icon background in column order; ResourceId is separate from Id, so the two must
 * not be interchanged.
 */
namespace MasterData;

public sealed partial class GuildIconBackgroundData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild/*guild.xlsx#アイコン背景";

    public int Id { get; } = row.Int();
    public bool IsGivingFromFirst { get; } = row.Bool();
    public int ResourceId { get; } = row.Int();
    public int RequiredLevel { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
