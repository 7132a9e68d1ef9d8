/*
 * Numbers differ from LocalNotificationType's: RegularGameEventStart is 3 here, 4 there.
 */
namespace MasterData;

public enum LocalNotificationCategoryType
{
    InventoryCapacityFull = 1,
    Retention = 2,
    RegularGameEventStart = 3,
    MultiPvpNextWeekEntry = 4,
    MultiPvpStartBattle = 5,
    MultiPvpArrival = 6,
}
