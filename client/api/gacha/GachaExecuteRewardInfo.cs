/*
 * Wraps a drawn reward for display. The reward info casts its effect type and makes item wrappers
 * on demand, and each wrapper passes reads on to the item entity it holds.
 */
namespace Korvane.Network.Apis;

/// <summary>One drawn reward, as the result screens read it.</summary>
public interface IGachaExecuteReward
{
    GachaAppealEffectType EffectType { get; }
    GachaRewardItem Item { get; }
    GachaRewardItem? ConversionItem { get; }
    bool IsSpecial { get; }
    int TreasureChestPoint { get; }
    int FragmentRewardPoint { get; }
}

public sealed class GachaRewardItem(ItemEntity item)
{
    public ItemType Type => item.ItemType;
    public int Id => item.id;
    public long Quantity => item.quantity;
}

public partial class GachaExecuteRewardInfo : IGachaExecuteReward
{
    public GachaAppealEffectType EffectType => (GachaAppealEffectType)appeal_effect_type;
    /// <summary>
    /// Made on the first read and then kept, so it stays bound to the gain_item of that moment.
    /// </summary>
    public GachaRewardItem Item => field ??= new(gain_item);
    /// <summary>
    /// The interface allows null here, but this class gives a wrapper on each read.
    /// </summary>
    public GachaRewardItem ConversionItem => field ??= new(conversion_item);
    public bool IsSpecial => is_special;
    public int TreasureChestPoint => gain_treasure_chest_point;
    public int FragmentRewardPoint => gain_fragment_reward_point;
}

public partial class GachaExecuteFragmentRewardInfo
{
    public ItemType ItemType => (ItemType)item_type;
}
