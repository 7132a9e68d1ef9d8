/*
 * Pairs the request to /api/home/ with the answer that gathers the home screen's state in one
 * round trip. The answer mixes yes/no flags, campaign and mission lists, and small nested records
 * for the gacha, game event, reward, PvP challenge and unit campaign. Lists begin empty and nested
 * records begin as fresh instances, so an unfilled answer can be read without null checks.
 */
namespace Korvane.Network.Apis;

public sealed partial class HomeRequest : ApiRequest<HomeRequest, HomeResponse>
{
    public override string GetPath => "/api/home/";
}

public sealed partial class HomeResponse : ApiResponse<HomeRequest, HomeResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// The *_updated_at members are held as text and start as an empty string, so a reader has to
    /// handle "" before treating one as a time.
    /// </summary>
    public string announcement_updated_at = "";
    public string credit_card_shop_updated_at = "";
    public DailyChargeBonusExOpenedCampaign[] daily_charge_bonus_ex_list = [];
    public DailyChargeBonusOpenedCampaign[] daily_charge_bonus_list = [];
    public HomeResponseGacha gacha = new();
    public HomeResponseGameEvent game_event = new();
    public bool guild_event_is_recruiting;
    public bool has_free_shop_articles;
    public bool has_gift;
    public bool has_guild_join_request;
    public bool has_mission;
    public bool has_present;
    public bool has_stage_up_pass_reward;
    public bool has_unreceived_charge_rewards;
    public HomeRewardHomeReward home_reward = new();
    public string latest_stage_up_pass_open_at = "";
    public LotteryCampaignCampaign[] lottery_campaigns = [];
    public MissionPassCampaignBadge[] mission_pass_campaign_badge_list = [];
    public MissionListOpenedCampaign[] opened_campaign_missions = [];
    public MissionListPickup[] pickup_missions = [];
    public PvpExChallenge pvp_ex_challenge = new();
    public int[] stage_up_pass_period_pass_group_ids = [];
    public string store_shop_updated_at = "";
    public HomeResponseUnitCampaignBadgeInfo unit_campaign_badge_info = new();
    public PlayerWarningMessage[] warning_messages = [];
}
