/*
 * Carries the input and answers of the login bonus views. Apart from the card to show again, the
 * values sit behind string keys, so the side that sets one and the side that reads it have to use
 * the same key.
 */
namespace Korvane.Town.LoginBonus;

/// <summary>Shows one card again, and moves nothing on.</summary>
public sealed class RedisplayCampaignLoginBonusProperties : Properties
{
    public ICampaignLoginBonusModel? Model { get; set; }
}

public sealed class LoginBonusRewardConfirmProperties : Properties
{
    public int ReceivedCount { get => Get<int>("ReceivedCountKey"); set => Set("ReceivedCountKey", value); }
}

public sealed class LoginBonusCompensateConfirmProperties : Properties
{
    public int RewardId { get => Get<int>("RewardIdKey"); set => Set("RewardIdKey", value); }

    public MonthlyLoginBonusType LoginBonusType
    {
        get => Get<MonthlyLoginBonusType>("LoginBonusTypeKey");
        set => Set("LoginBonusTypeKey", value);
    }
}

/// <summary>
/// The confirm dialog's answer. CompensateIfConfirmed sends a request only if IsSelectCompensate is
/// true, and takes the day and type from here.
/// </summary>
public sealed class PopLoginBonusCompensateConfirmProperties : Properties
{
    public int TargetDay { get => Get<int>("TargetDayKey"); set => Set("TargetDayKey", value); }
    public bool IsSelectCompensate { get => Get<bool>("IsSelectCompensateKey"); set => Set("IsSelectCompensateKey", value); }

    public MonthlyLoginBonusType LoginBonusType
    {
        get => Get<MonthlyLoginBonusType>("LoginBonusTypeKey");
        set => Set("LoginBonusTypeKey", value);
    }
}
