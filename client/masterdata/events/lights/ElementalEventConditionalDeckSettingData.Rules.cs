/*
 * Interprets the text in Value according to the kind of deck condition.
 */
namespace MasterData;

public sealed partial class ElementalEventConditionalDeckSettingData
{
    public bool IsElementalCondition => DeckConditionType == ElementalEventDeckConditionType.element;

    /// <summary>
    /// Returns 0 without parsing when the condition isn't about an element.
    /// </summary>
    public UnitElementType ElementType =>
        !IsElementalCondition ? 0
        : Enum.TryParse<UnitElementType>(Value, out var element) ? element
        : DataFault.Report<UnitElementType>($"{GetType().Name} ValueのUnitElementTypeへのParseに失敗しました。Value:{Value}");
}
