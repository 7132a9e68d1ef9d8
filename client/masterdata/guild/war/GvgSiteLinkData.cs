namespace MasterData;

/// <summary>One link (an undirected road) between two sites.</summary>
public sealed partial class GvgSiteLinkData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gvg/*gvg.xlsx#会場の繋がりマスタ";

    public int Id { get; } = row.Int();
    public int Site1Id { get; } = row.Int();
    public int Site2Id { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
