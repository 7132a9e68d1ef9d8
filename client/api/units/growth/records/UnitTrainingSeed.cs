/*
 * Ties a seed array to one sub-unit and one training.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitTrainingSeed
{
    public int player_sub_unit_id;
    public uint[] seed = [];
    public int training_id;
}
