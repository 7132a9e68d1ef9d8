/*
 * Holds the login bonuses from the sign-in and steers the order in which they are presented. The
 * constructor and later campaign rewards go through MergeCampaigns, which splits campaigns by
 * length and picks the first step again. In this class is_received marks a reward still to be
 * shown: InitializeStep looks for it and FinishStep clears it. The rest answers for the monthly
 * badges, which depend on missed days and on a limit that VIP bonuses can change.
 */
namespace Korvane.Network.Entities;

/// <summary>
/// The values stand in the order in which InitializeStep tries the kinds. None means there is
/// nothing to present.
/// </summary>
public enum LoginBonusStep { None, Beginner, OneDayCampaign, MultiDayCampaign, Comeback, Monthly, Vip }

/// <summary>The login bonuses of this sign-in, each kind by priority, and how far their presentation has come.</summary>
public sealed class LoginBonusEntity : Entity<LoginBonusEntity>
{
    /// <summary>
    /// Campaigns that are used up. They count as known when looking for newly begun ones.
    /// </summary>
    readonly int[] allReceivedCampaignIds;

    public LoginBonusEntity(PlayerSigninResponse response)
    {
        // A bonus without master data has a null priority, which sorts last in descending order.
        BeginnerLoginBonus = [.. response.beginner_login_bonus.OrderByDescending(bonus => bonus.LoginBonus?.Priority)];
        ComebackLoginBonus = [.. response.comeback_login_bonus.OrderByDescending(bonus => bonus.LoginBonus?.Priority)];
        (MonthlyLoginBonuses, VipLoginBonus) = (response.monthly_login_bonuses, response.vip_login_bonus);
        allReceivedCampaignIds = response.all_received_campaign_login_bonus_ids;
        // Must come last: merging also picks the first step, which reads the other kinds of bonus
        // set above.
        MergeCampaigns(response.campaign_login_bonus);
    }

    public LoginBonusBeginnerLoginBonus[] BeginnerLoginBonus { get; }
    public LoginBonusCampaignLoginBonus[] OneDayCampaignLoginBonus { get; private set; } = [];
    public LoginBonusCampaignLoginBonus[] MultiDayCampaignLoginBonus { get; private set; } = [];
    public LoginBonusComebackLoginBonus[] ComebackLoginBonus { get; }
    public LoginBonusMonthlyLoginBonus[] MonthlyLoginBonuses { get; }
    public LoginBonusVIPLoginBonus VipLoginBonus { get; }

    /// <summary>The login-bonus screen moves it on.</summary>
    public LoginBonusStep CurrentStep { get; set; }

    /// <summary>
    /// Read on each use, so a change in VIP bonuses shows at once in the badges.
    /// </summary>
    static int CompensateLimit => VipBonusType.monthly_login_bonus_compensated_limit.TotalBonusValue();

    IEnumerable<LoginBonusCampaignLoginBonus> Campaigns => OneDayCampaignLoginBonus.Concat(MultiDayCampaignLoginBonus);

    /// <summary>Goes to the first kind that has a reward to show.</summary>
    public void InitializeStep() => CurrentStep =
        BeginnerLoginBonus.Any(bonus => bonus.is_received) ? LoginBonusStep.Beginner
        : OneDayCampaignLoginBonus.Any(bonus => bonus.is_received) ? LoginBonusStep.OneDayCampaign
        : MultiDayCampaignLoginBonus.Any(bonus => bonus.is_received) ? LoginBonusStep.MultiDayCampaign
        : ComebackLoginBonus.Any(bonus => bonus.is_received) ? LoginBonusStep.Comeback
        : GetMonthlyLoginBonus(MonthlyLoginBonusType.normal) is { is_received: true } ? LoginBonusStep.Monthly
        : VipLoginBonus.is_received ? LoginBonusStep.Vip
        : LoginBonusStep.None;

    /// <summary>Everything has been shown, and is not shown again.</summary>
    public void FinishStep()
    {
        CurrentStep = LoginBonusStep.None;
        Array.ForEach(BeginnerLoginBonus, bonus => bonus.is_received = false);
        // The array is a fresh one, but its elements are the same objects, so the flags change in
        // the properties too.
        Array.ForEach([.. Campaigns], bonus => bonus.is_received = false);
        Array.ForEach(ComebackLoginBonus, bonus => bonus.is_received = false);
        Array.ForEach(MonthlyLoginBonuses, bonus => bonus.is_received = false);
        VipLoginBonus.is_received = false;
    }

    /// <summary>
    /// Null if the response had no bonus of this type.
    /// </summary>
    public LoginBonusMonthlyLoginBonus? GetMonthlyLoginBonus(MonthlyLoginBonusType type) =>
        MonthlyLoginBonuses.FirstWith(bonus => bonus.MonthlyLoginBonusType, type);

    /// <summary>
    /// OfType drops the nulls of campaigns without master data, and a resource shared by several
    /// campaigns is given once.
    /// </summary>
    public int[] GetCampaignResourceIds() => [.. Campaigns.Select(bonus => bonus.LoginBonus?.ResourceId).OfType<int>().Distinct()];

    /// <summary>A campaign has begun since the sign-in.</summary>
    public bool HasNotReceivedCampaignLoginBonus() => MasterDataManager.Current.CampaignLoginBonus
        .ExceptBy(Campaigns.Select(bonus => bonus.campaign_login_bonus_id).Concat(allReceivedCampaignIds), row => row.Id)
        .Any(row => row.IsWithInPeriod && row.LimitedRegion.IsEnabledRegion());

    public void Update(LoginBonusCampaignRewardResponse response) => MergeCampaigns(response.campaign_login_bonus);

    /// <summary>
    /// Takes over only the two counters. A type the player does not have is ignored, and
    /// is_received stays, so nothing is presented again.
    /// </summary>
    public void Update(LoginBonusCompensateResponse response)
    {
        if (GetMonthlyLoginBonus(response.MonthlyLoginBonusType) is { } bonus)
            (bonus.received_days, bonus.compensated_count) = (response.received_days, response.compensated_count);
    }

    /// <summary>A missed day can still be made up for.</summary>
    public bool IsBadgeOn(MonthlyLoginBonusType type) =>
        GetMonthlyLoginBonus(type) is { } bonus && bonus.HasCompensateDays() && bonus.compensated_count < CompensateLimit;

    /// <summary>Once the list has been opened, the menu's badge stays off until the limit changes.</summary>
    public bool IsGlobalMenuBadgeOn() =>
        IsBadgeOn(MonthlyLoginBonusType.normal)
        && (Settings.GetString(PlayerPrefsKeys.MonthlyLoginBonusListLastViewAt) == ""
            || Settings.GetInt(PlayerPrefsKeys.MonthlyLoginBonusListLastViewCompensateLimit) != CompensateLimit);

    /// <summary>
    /// Stores the present limit with the time of viewing. If the limit was 3 when the list was
    /// opened and is 5 later, the two differ and the menu's badge may light again.
    /// </summary>
    public void UpdateMonthlyLoginBonusListBadgeInfo()
    {
        Settings.SetString(PlayerPrefsKeys.MonthlyLoginBonusListLastViewAt, ServerDateTime.Now.ToISOString());
        Settings.SetInt(PlayerPrefsKeys.MonthlyLoginBonusListLastViewCompensateLimit, CompensateLimit);
        Broker.Default.Publish(new UpdateGlobalMenuLoginBonusBadgeMessage());
    }

    /// <summary>
    /// Updates replace campaigns with the same id and add the others; campaigns not mentioned stay.
    /// </summary>
    void MergeCampaigns(LoginBonusCampaignLoginBonus[] updates)
    {
        List<LoginBonusCampaignLoginBonus> merged = [.. Campaigns];
        // Campaigns without master data are left out here, and those already held have passed the
        // same filter. The null-forgiving reads of priority and length below rely on this.
        foreach (var update in updates.Where(update => update.LoginBonus is not null))
            merged.ReplaceOrAdd(update, bonus => bonus.campaign_login_bonus_id);
        // Sorting first is enough, because a lookup keeps the order within each key. One-day
        // campaigns of priority 5 and 9 and a longer one of 3 give 9, 5 and 3 in the two arrays.
        var byLength = merged.OrderByDescending(bonus => bonus.LoginBonus!.Priority).ToLookup(bonus => bonus.LoginBonus!.IsOneDay);
        (OneDayCampaignLoginBonus, MultiDayCampaignLoginBonus) = ([.. byLength[true]], [.. byLength[false]]);
        // New rewards may belong to an earlier kind than the current step, so the search begins
        // again from the first.
        InitializeStep();
    }
}
