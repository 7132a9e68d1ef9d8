/*
 * Describes one rankup tier: its bonus chance and item, the consolation item and the rewards fixed
 * for that tier.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaTier
{
    public float bonus_appearance_rate;
    public GachaRankupGachaBonusItemEntity bonus_item_entity = new();
    public ItemEntity consolation_item_entity = new();
    public ItemEntity[] tier_fixed_rewards = [];
    public int tier_number;
    public int total_tier_count;
}
