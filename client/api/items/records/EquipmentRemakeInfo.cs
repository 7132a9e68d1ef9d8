/*
 * Holds the free remake total and the remaining count.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentRemakeInfo
{
    public int free_total_count;
    public int remaining_count;
}
