/*
 * Name is translated from its stored words on each read, while Token stays exactly as the table
 * has it.
 */
namespace MasterData;

/// <summary>One entry of the center selection.</summary>
public sealed partial class CenterSelectData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///adjust.xlsx#センター選択";

    public int Id { get; } = row.Int();
    public string Token { get; } = row.String();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public int CharacterId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
