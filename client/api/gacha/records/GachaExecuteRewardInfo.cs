/*
 * Describes one reward of a draw; conversion_item starts as an empty entity, so a null check
 * cannot show that nothing was converted.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaExecuteRewardInfo
{
    public int appeal_effect_type;
    public ItemEntity conversion_item = new();
    public int gain_fragment_reward_point;
    public ItemEntity gain_item = new();
    public int gain_treasure_chest_point;
    public bool is_special;
}
