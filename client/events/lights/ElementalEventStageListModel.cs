/*
 * Turns an area's quests into the cell models of its ladder and names the one to show first.
 * Quests whose start time has not come are left out.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>An area's quests, the highest first. Only the one after the last that was won can be played.</summary>
public sealed class ElementalEventStageListModel
{
    public ElementalEventStageListModel(GameEventElementalEventArea area, int elementalEventId)
    {
        // With nothing won, won is 0 and order 1 is playable. With order 3 won, 1 to 3 are cleared
        // and locked, 4 is playable and 5 is locked. A closed area locks them all.
        var (won, isOpen) = (area.TopClearedQuest?.DisplayOrder ?? 0, area.Area?.IsOpen() == true);
        Models = [..
            from quest in area.Area?.Quests ?? []
            where ServerDateTime.IsValidStartAt(quest.StartAt)
            orderby quest.DisplayOrder descending
            let isCleared = quest.DisplayOrder <= won
            let isLocked = quest.DisplayOrder != won + 1 || !isOpen
            select new TowerStageListCellModel(quest, isLocked, isCleared, RaidType.elemental_event, elementalEventId)
            {
                IsLockedForDisplay = isLocked, IsActiveLockIcon = isLocked && !isCleared,
            }];
    }

    public TowerStageListCellModel[] Models { get; }

    public TowerStageListCellModel? FirstViewModel =>
        Models.FirstOrDefault(model => !model.IsLocked) ?? Models.FirstOrDefault(model => model.IsClear);
}
