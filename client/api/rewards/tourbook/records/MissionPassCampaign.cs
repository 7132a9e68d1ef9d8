/*
 * Carries a campaign's raw values. NextStep compares total_point here with the total_point of each
 * entry in steps, which needs no particular order.
 */
namespace Korvane.Network.Apis;

public sealed partial class MissionPassCampaign
{
    public int campaign_id;
    public string end_at = "";
    public bool is_purchased;
    public int pass_id;
    public int point_type;
    public BankProduct product = new();
    public int ranking_event_id;
    public int[] received_reward_ids = [];
    public string start_at = "";
    public MissionPassStep[] steps = [];
    public int total_point;
}
