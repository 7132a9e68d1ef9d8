/*
 * Lists the kinds of tips set that a tips row can have.
 */
namespace MasterData;

public enum RaidEncoreEventTipsType
{
    event_top = 1,
    select_difficulty = 2,
    member_select = 3,
    resettable = 4,
}
