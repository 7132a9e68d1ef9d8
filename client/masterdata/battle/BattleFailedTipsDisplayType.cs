/*
 * Groups defeat tips by battle kind; BattleFailedTipsData reads one per row.
 */
namespace MasterData;

public enum BattleFailedTipsDisplayType
{
    all = 1,
    boss = 2,
    lesson = 3,
    raid = 4,
    pvp = 5,
}
