/*
 * Records the quantity that belongs to one medal id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MedalPlayerMedal
{
    public int medal_id;
    public int quantity;
}
