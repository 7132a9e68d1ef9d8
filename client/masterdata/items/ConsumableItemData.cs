/*
 * Holds a consumable item's texts, dialog, effect and period. Name and Description store keys that
 * are turned into text on each read. StartAt and EndAt may be left at their default, which the
 * rules half treats as no limit.
 */
namespace MasterData;

/// <summary>One consumable item.</summary>
public sealed partial class ConsumableItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item/*item.xlsx#消費可能アイテム";

    public int Id { get; } = row.Int();
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Description { get => Tables.ObjectText(field); } = row.TextKey();
    public int ThumbnailId { get; } = row.Int();
    public DialogType DialogType { get; } = row.Enum<DialogType>();
    public ConsumableItemEffectType EffectType { get; } = row.Enum<ConsumableItemEffectType>();
    public int EffectValue { get; } = row.Int();
    public int Order { get; } = row.Int();
    public DateTimeOffset StartAt { get; } = row.Date();
    public DateTimeOffset EndAt { get; } = row.Date();
    public bool PutBadge { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
