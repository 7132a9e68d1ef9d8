/*
 * Groups the extras of a draw: converted items, fragment points and gained items.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaExecuteBonusInfo
{
    public ItemConvertedItem[] converted_items = [];
    public GachaExecuteFragmentRewardInfo fragment_reward_info = new();
    public ItemEntity[] gain_items = [];
}
