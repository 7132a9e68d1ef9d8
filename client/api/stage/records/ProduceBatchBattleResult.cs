/*
 * Sums up a batch of battles on one stage. Money and experience come both as before and after
 * totals and as gains, and equipment is split into drops, bonuses and remakes.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceBatchBattleResult
{
    public long after_exp;
    public long after_money;
    public int average_battle_seconds;
    public int battle_count;
    public long before_exp;
    public long before_money;
    public EquipmentEquipment[] bonus_equipments = [];
    public EquipmentDisposalResponseInfo disposal_response_info = new();
    public EquipmentEquipment[] drop_equipments = [];
    public ItemUpdatedItem[] drop_items = [];
    public long gained_exp;
    /// <summary>
    /// An int beside long totals, so one batch can report at most 2,147,483,647.
    /// </summary>
    public int gained_money;
    public EquipmentEquipment[] remake_equipments = [];
    public ItemUpdatedItem[] remake_items = [];
    public int stage_id;
    public int total_seconds;
    public float win_rate;
}
