/*
 * Loads one flower stand.
 */
namespace MasterData;

/// <summary>One flower stand.</summary>
public sealed partial class FlowerStandData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///flower_stand/*flower_stand.xlsx#フラワースタンド";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Keeps the loaded words and translates them on each read, not at load time.
    /// </summary>
    public string Name { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
