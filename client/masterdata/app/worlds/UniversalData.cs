/*
 * Reads one universal, which world group assignments refer to by Id. Name resolves its text key on
 * each access.
 */
namespace MasterData;

public sealed partial class UniversalData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///world/*world.xlsx#ユニバーサル";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public bool IsRecommend { get; } = row.Bool();
    public int MaxRecommendCount { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
