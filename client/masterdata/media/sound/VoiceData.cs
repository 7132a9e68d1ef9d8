/*
 * Describes a voice that belongs to sub-units, with its start date and the item, id and quantity
 * paid for it.
 */
namespace MasterData;

public sealed partial class VoiceData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///voice/*voice.xlsx#voice";

    public int Id { get; } = row.Int();

    /// <summary>0 = none.</summary>
    public int CharacterId { get; } = row.Int();

    /// <summary>
    /// A list of ids in one text; SubUnits splits it and resolves each id.
    /// </summary>
    public string SubUnitIds { get; } = row.String();
    public int VoiceCueId { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public ItemType PaymentItemType { get; } = row.Enum<ItemType>();
    public int PaymentItemId { get; } = row.Int();
    public int PaymentItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
