/*
 * Reads one rank. Name is stored as the table's words and goes through Translate on each access,
 * not through a text key.
 */
namespace MasterData;

/// <summary>One intimacy rank.</summary>
public sealed partial class CharacterRankData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///character/*character.xlsx#親密度";

    public int Id { get; } = row.Int();
    public int Rank { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
