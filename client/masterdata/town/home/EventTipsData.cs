/*
 * Describes one page of a series. EventAdvData collects the rows with its TipsId, sorts them by
 * Page, and uses Page and ResourceId in the picture's path.
 */
namespace MasterData;

/// <summary>One page of a tips series.</summary>
public sealed partial class EventTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///global_menu/*global_menu.xlsx#ホームADV_TIPS";

    public int Id { get; } = row.Int();
    public int TipsId { get; } = row.Int();
    public int Page { get; } = row.Int();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
