/*
 * Carries the raw values behind StageUpPass and ExpireAt; UpdateExpireAt overwrites expire_at.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassPlayerPass
{
    public string expire_at = "";
    public bool is_daily_bonus_received;
    public int pass_id;
}
