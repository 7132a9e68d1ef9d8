/*
 * Makes up for one missed day of a monthly bonus. The response repeats type and day, and
 * OnFinishResponse uses them, with the number of received days, to pick the toasts.
 */
namespace Korvane.Network.Apis;

public sealed partial class LoginBonusCompensateRequest : ApiRequest<LoginBonusCompensateRequest, LoginBonusCompensateResponse>
{
    public int monthly_login_bonus_type;
    public int target_day;

    public override string GetPath => "/api/login_bonus/compensate";
}

public sealed partial class LoginBonusCompensateResponse : ApiResponse<LoginBonusCompensateRequest, LoginBonusCompensateResponse>
{
    public int compensated_count;
    public int monthly_login_bonus_type;
    public int[] received_days = [];
    public int target_day;
}
