/*
 * Holds one defeat tip with the stage and rank it is filed under, the kind of battle it is shown
 * for and the place it leads to. Cells are taken in declaration order, so moving a property shifts
 * the columns.
 */
namespace MasterData;

/// <summary>One tip shown after a lost battle.</summary>
public sealed partial class BattleFailedTipsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///battle_failed_tips/*battle_failed_tips.xlsx#Tips";

    public int Id { get; } = row.Int();
    public int StageId { get; } = row.Int();
    public int Rank { get; } = row.Int();
    public BattleFailedTipsDisplayType BattleFailedTipsDisplayType { get; } = row.Enum<BattleFailedTipsDisplayType>();
    public BattleFailedTipsTransitionType BattleFailedTipsTransitionType { get; } = row.Enum<BattleFailedTipsTransitionType>();
    /// <summary>
    /// Kept as raw text, since its meaning can differ with the transition type beside it.
    /// </summary>
    public string TransitionParameter { get; } = row.String();
    public int ResourceId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
