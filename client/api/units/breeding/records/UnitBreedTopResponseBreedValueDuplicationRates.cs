/*
 * Pairs a psid with its rate for the breed top answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBreedTopResponseBreedValueDuplicationRates
{
    public int psid;
    public float rate;
}
