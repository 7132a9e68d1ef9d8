/*
 * Signs the player in: the request carries device and notification settings, and the response
 * brings back the player, bank, login bonuses and agreement ids. Reference fields start as empty
 * strings, arrays or new objects, so a value nobody has set reads as empty rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerSigninRequest : ApiRequest<PlayerSigninRequest, PlayerSigninResponse>
{
    public string adjust_id = "";
    public string device_token = "";
    public bool enable_notifications;
    public int language;
    public PushNotificationSetting[] push_notification_settings = [];

    public override string GetPath => "/api/player/signin";
}

public sealed partial class PlayerSigninResponse : ApiResponse<PlayerSigninRequest, PlayerSigninResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int[] all_received_campaign_login_bonus_ids = [];
    public Bank bank = new();
    public LoginBonusBeginnerLoginBonus[] beginner_login_bonus = [];
    public LoginBonusCampaignLoginBonus[] campaign_login_bonus = [];
    public LoginBonusComebackLoginBonus[] comeback_login_bonus = [];
    /// <summary>
    /// Pairs with player_agreement_id below: a latest id of 3 beside a player id of 2 shows that
    /// the two differ.
    /// </summary>
    public int latest_agreement_id;
    public int latest_privacy_policy_id;
    public LoginBonusMonthlyLoginBonus[] monthly_login_bonuses = [];
    public PlayerPlayer player = new();
    public int player_agreement_id;
    public long player_friend_id;
    public int player_privacy_policy_id;
    public long player_short_id;
    public LoginBonusVIPLoginBonus vip_login_bonus = new();
}
