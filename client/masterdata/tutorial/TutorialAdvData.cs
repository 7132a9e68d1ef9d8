/*
 * Links a TutorialAdvType to the file name of its scenario. The columns are told apart only by
 * declaration order.
 */
namespace MasterData;

public sealed partial class TutorialAdvData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルAdv";

    public int Id { get; } = row.Int();
    public TutorialAdvType AdvType { get; } = row.Enum<TutorialAdvType>();
    public string FileName { get; } = row.String();

    string IMasterData.TableName => TableName;
}
