/*
 * Carries a group's raw values; the typed properties of the class read the type codes, end_at and
 * description from here.
 */
namespace Korvane.Network.Apis;

public sealed partial class StageUpPassPassGroup
{
    public string description = "";
    public string end_at = "";
    public bool is_daily_bonus_receive;
    public bool is_extension_period;
    public string name = "";
    public int pass_group_id;
    public int pass_type;
    public int payment_type;
    public int resource_id;
}
