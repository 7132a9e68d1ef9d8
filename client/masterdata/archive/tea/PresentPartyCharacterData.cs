/*
 * Reads a character that party members name by CharacterIdForPresentParty. Name is translated on
 * each access, Phonetic returned as read.
 */
namespace MasterData;

public sealed partial class PresentPartyCharacterData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#お渡し会専用キャラクター";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.Translate(field); } = row.Words();
    public string Phonetic { get; } = row.String();

    string IMasterData.TableName => TableName;
}
