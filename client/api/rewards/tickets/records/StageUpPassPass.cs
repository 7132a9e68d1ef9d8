/*
 * Carries one stage of a pass group as the server sends it. The group sorts its passes by
 * stage_number, reads product for the store ids, and looks at has_stage_up_period in IsStageDown.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassPass
{
    public int consecutive_purchase_limit;
    public int consecutive_purchased_count;
    public ItemEntity[] daily_rewards = [];
    public bool has_stage_up_period;
    public bool is_allow_purchase;
    public bool is_daily_bonus_received;
    public bool is_pass_active;
    public string pass_expire_at = "";
    public int pass_id;
    public ItemEntity payment_item = new();
    public BankProduct product = new();
    public string purchase_expire_at = "";
    public int receivable_days;
    public int resource_id;
    public int stage_number;
}
