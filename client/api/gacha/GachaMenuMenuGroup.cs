/*
 * Reads a gacha menu entry's raw fields as enums, times and flags.
 */
namespace Korvane.Network.Apis;

public partial class GachaMenuMenuGroup
{
    public const int EmptyEquipmentCatalogId = 0;

    public GachaType GachaType => (GachaType)gacha_type;
    public GachaPickupType GachaPickupType => (GachaPickupType)gacha_pickup_type;
    public bool IsEquipmentCatalogId => catalog_equipment_set_id != EmptyEquipmentCatalogId;
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    public DateTimeOffset ResetAt => ServerDateTime.ParseOrDefault(next_reset_at);
    /// <summary>
    /// A default time counts as no end, so check this before showing EndAt; HasResetAt works the
    /// same way.
    /// </summary>
    public bool HasEndAt => !EndAt.IsDefault();
    public bool HasResetAt => !ResetAt.IsDefault();
    public bool IsFreePlayable => is_free_playable;
    /// <summary>
    /// Gives 1 or 0, so a sum over groups counts those with a free play, not the number of free
    /// draws.
    /// </summary>
    public int FreePlayableTypeCount => is_free_playable ? 1 : 0;
}
