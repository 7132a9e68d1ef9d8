/*
 * Reads one world with its group, release time, region and default language. Name holds a text
 * key, turned into text through the row's own table set on each access.
 */
namespace MasterData;

public sealed partial class WorldData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///world/*world.xlsx#ワールド";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int WorldGroupId { get; } = row.Int();
    public DateTimeOffset ReleasedAt { get; } = row.Date();
    public ApplicationRegion ApplicationRegion { get; } = row.Enum<ApplicationRegion>();
    public LanguageType DefaultLanguageType { get; } = row.Enum<LanguageType>();

    string IMasterData.TableName => TableName;
}
