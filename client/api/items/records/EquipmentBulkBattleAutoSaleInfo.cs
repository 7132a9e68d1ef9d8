/*
 * Pairs one grade type with its bulk battle sale switch.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentBulkBattleAutoSaleInfo
{
    public int grade_type;
    public bool is_auto_sale;
}
