/*
 * States a charge limit, whether there is one, the month's total and whether charging is possible.
 */
namespace Korvane.Network.Apis;

public sealed partial class BankChargeLimit
{
    public float charge_limit;
    public bool has_charge_limit;
    public bool is_chargeable;
    public float monthly_total_amount;
}
