/*
 * Pairs one grade type with its automatic remake switch.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentBulkBattleAutoRemakeInfo
{
    public int grade_type;
    public bool is_auto_remake;
}
