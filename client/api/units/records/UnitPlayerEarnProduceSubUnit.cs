/*
 * Keeps an id with its earn_level and token_energy.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitPlayerEarnProduceSubUnit
{
    public int earn_level;
    public int id;
    public int token_energy;
}
