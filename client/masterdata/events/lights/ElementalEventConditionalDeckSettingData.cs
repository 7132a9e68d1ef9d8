/*
 * Holds the name of a restricted deck and the condition its units are held to; areas refer to it
 * by ConditionalDeckSettingId.
 */
namespace MasterData;

/// <summary>A condition on the deck used in an area.</summary>
public sealed partial class ElementalEventConditionalDeckSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*elemental_event.xlsx#条件付きデッキ設定";

    public int Id { get; } = row.Int();
    public string DeckName { get => Tables.ObjectText(field); } = row.TextKey();
    public ElementalEventDeckConditionType DeckConditionType { get; } = row.Enum<ElementalEventDeckConditionType>();
    /// <summary>
    /// Kept as text because its meaning depends on DeckConditionType.
    /// </summary>
    public string Value { get; } = row.String();

    string IMasterData.TableName => TableName;
}
