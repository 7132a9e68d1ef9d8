/*
 * Has one member more than LocalNotificationCategoryType, so never cast between them.
 */
namespace MasterData;

public enum LocalNotificationType
{
    InventoryCapacityFull = 1,
    DormantUser = 2,
    Retention1days = 3,
    RegularGameEventStart = 4,
    MultiPvpNextWeekEntry = 5,
    MultiPvpStartBattle = 6,
    MultiPvpArrival = 7,
}
