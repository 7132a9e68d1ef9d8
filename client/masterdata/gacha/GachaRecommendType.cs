/*
 * Tells GachaViewRecommendData which kind of recommendation a row holds.
 */
namespace MasterData;

public enum GachaRecommendType
{
    game_mode = 1,
    roles = 2,
}
