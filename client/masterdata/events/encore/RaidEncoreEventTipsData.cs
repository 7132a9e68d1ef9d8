/*
 * Holds the title and kind of a tips set, whose pages point back to it by EncoreEventTipsId.
 */
namespace MasterData;

/// <summary>One set of illustrated tips.</summary>
public sealed partial class RaidEncoreEventTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*encore_event.xlsx#TIPS";

    public int Id { get; } = row.Int();
    public RaidEncoreEventTipsType EncoreEventTipsType { get; } = row.Enum<RaidEncoreEventTipsType>();
    /// <summary>
    /// Translated when read; the field keeps the untranslated words.
    /// </summary>
    public string Title { get => Tables.Translate(field); } = row.Words();

    string IMasterData.TableName => TableName;
}
