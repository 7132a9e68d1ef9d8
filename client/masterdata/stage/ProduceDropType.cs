/*
 * Tells the outcomes of a drop setting apart; only item and equipment settings are followed to
 * further rows.
 */
namespace MasterData;

public enum ProduceDropType
{
    blank = 1,
    equipment = 2,
    item = 3,
}
