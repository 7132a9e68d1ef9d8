/*
 * Holds one state of a unit, identified by its uuid, and is refreshed in place through Setup.
 * Setup must run before the name, description or sort category is read, because UnitState is null
 * until then. The sort category is searched for only when first asked for.
 */
namespace Korvane.Town.Battle;

/// <summary>A state that a song or a knack has put on a unit.</summary>
public sealed class AvatarStatus(int uuid) : AvatarStatusBase
{
    BattleUnitStateEntityData? unitStateEntity;
    BattleUnitResistanceStateGroupData? resistanceStateGroup;
    bool isInfiniteEffect;
    int remainingActionCount;

    public int Uuid => uuid;
    public BattleUnitStateData UnitState { get; private set; } = null!;
    public override string Name => UnitState.Name;
    /// <summary>
    /// The entity's own text wins; the general text of the state stands in when there is no entity
    /// or it has no text.
    /// </summary>
    public override string Description => unitStateEntity?.Text ?? UnitState.Text;
    public override bool IsInfiniteEffect => isInfiniteEffect;
    public override int RemainingActionCount => remainingActionCount;

    public BattleUnitStateSortCategoryType SortCategoryType =>
        (resistanceStateGroup ??= FindSortGroup())?.SortCategoryType ?? BattleUnitStateSortCategoryType.none;

    /// <summary>Without an entity it keeps the one it had.</summary>
    public void Setup(int remainingActions, bool isInfinite, BattleUnitStateEntityData? entity, BattleUnitStateData unitState) =>
        (remainingActionCount, isInfiniteEffect, unitStateEntity, UnitState) =
        (remainingActions, isInfinite, entity ?? unitStateEntity, unitState);

    /// <summary>
    /// Takes the first group whose category is not none: with groups none, A, B the result is A. If
    /// no group qualifies, the state's id is reported.
    /// </summary>
    BattleUnitResistanceStateGroupData? FindSortGroup()
    {
        var tables = MasterDataManager.Current;
        return tables.BattleUnitResistanceState.AllWith(row => row.StateId, UnitState.Id)
            .Select(row => tables.BattleUnitResistanceStateGroup.FirstOrDefaultWithErrorLog(row.ResistanceStateGroupId))
            .FirstOrDefault(group => group is { SortCategoryType: not BattleUnitStateSortCategoryType.none })
            ?? DataFault.Report<BattleUnitResistanceStateGroupData>($"ソートカテゴリに属していない状態効果(ID:{UnitState.Id})です");
    }
}
