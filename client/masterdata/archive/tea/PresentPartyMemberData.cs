/*
 * Reads one member of a party. Where CharacterIdForPresentParty is not 0, it goes before
 * CharacterId in the search for name and reactions.
 */
namespace MasterData;

public sealed partial class PresentPartyMemberData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///present_party/*present_party.xlsx#メンバー";

    public int Id { get; } = row.Int();
    public int PresentPartyId { get; } = row.Int();
    public UnitType UnitType { get; } = row.Enum<UnitType>();
    public int CharacterId { get; } = row.Int();
    public int CharacterIdForPresentParty { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
