/*
 * Holds one filter entry, which ties a state id and an effect type id to a category and a start
 * date. Cells are read in declaration order.
 */
namespace MasterData;

/// <summary>One entry of the battle state filter.</summary>
public sealed partial class BattleStateFilterSettingData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_state/*battle_state_filter_setting.xlsx#フィルター設定";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The cell gives a text key, kept in the backing field; each read resolves it through Tables.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public int StateId { get; } = row.Int();
    public int EffectTypeId { get; } = row.Int();
    public FilterCategory FilterCategory { get; } = row.Enum<FilterCategory>();
    public DateTimeOffset StartAt { get; } = row.Date();

    string IMasterData.TableName => TableName;
}
