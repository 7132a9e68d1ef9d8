/*
 * Within a tier the digit falls as the value rises: silver3 is 2, silver1 is 4.
 */
namespace MasterData;

public enum GvgClassType
{
    bronze1 = 1,
    silver3 = 2,
    silver2 = 3,
    silver1 = 4,
    gold3 = 5,
    gold2 = 6,
    gold1 = 7,
    diamond3 = 8,
    diamond2 = 9,
    diamond1 = 10,
    legend1 = 11,
}
