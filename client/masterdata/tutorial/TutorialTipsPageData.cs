/*
 * Holds one page of a tip. TipsId names the tip and Page the place in it, while Id identifies the
 * row itself.
 */
namespace MasterData;

public sealed partial class TutorialTipsPageData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#チュートリアルTipsページ";

    public int Id { get; } = row.Int();
    public int TipsId { get; } = row.Int();
    public int Page { get; } = row.Int();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
