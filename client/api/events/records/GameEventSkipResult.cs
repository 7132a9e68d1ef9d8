/*
 * Reports a skipped run: experience before and after, items dropped, bonus rates and execution
 * count.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventSkipResult
{
    public long after_exp;
    public long before_exp;
    public ItemUpdatedItem[] drop_items = [];
    public int execution_count;
    public GameEventItemGainBonusRate[] item_gain_bonus_rates = [];
}
