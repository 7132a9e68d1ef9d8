/*
 * Records one sub unit's token energy: 50 before and 30 after mean 20 consumed.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceConsumptionTokenEnergy
{
    public int after_token_energy;
    public int before_token_energy;
    public int player_sub_unit_id;
}
