/*
 * Gives three kinds of login bonus one shape, so that callers can handle them through
 * ICampaignLoginBonusModel. The implementations look up their own game data table by id and return
 * the day from the response.
 */
namespace Korvane.Network.Apis;

/// <summary>A beginner, campaign or comeback bonus, and the day of it that the player has reached.</summary>
public interface ICampaignLoginBonusModel
{
    /// <summary>
    /// Null when the id has no row in the game data.
    /// </summary>
    ICampaignLoginBonus? LoginBonus { get; }
    int Day { get; }
}

public partial class LoginBonusBeginnerLoginBonus : ICampaignLoginBonusModel
{
    /// <summary>
    /// Looked up on first read and then kept; a null result is not kept, so the lookup runs again.
    /// </summary>
    public BeginnerLoginBonusData? LoginBonus =>
        field ??= MasterDataManager.Current.BeginnerLoginBonus.FirstOrDefaultWithErrorLog(beginner_login_bonus_id);
    public int Day => day;

    /// <summary>
    /// An interface member must match its return type exactly, so this forwards the more specific
    /// property above.
    /// </summary>
    ICampaignLoginBonus? ICampaignLoginBonusModel.LoginBonus => LoginBonus;
}

public partial class LoginBonusCampaignLoginBonus : ICampaignLoginBonusModel
{
    public CampaignLoginBonusData? LoginBonus =>
        field ??= MasterDataManager.Current.CampaignLoginBonus.FirstOrDefaultWithErrorLog(campaign_login_bonus_id);
    public int Day => day;

    ICampaignLoginBonus? ICampaignLoginBonusModel.LoginBonus => LoginBonus;
}

public partial class LoginBonusComebackLoginBonus : ICampaignLoginBonusModel
{
    public ComebackLoginBonusData? LoginBonus =>
        field ??= MasterDataManager.Current.ComebackLoginBonus.FirstOrDefaultWithErrorLog(comeback_login_bonus_id);
    public int Day => day;

    ICampaignLoginBonus? ICampaignLoginBonusModel.LoginBonus => LoginBonus;
}
