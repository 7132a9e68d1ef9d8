/*
 * Adds typed, read-only views over the raw shared-box records, turning strings and ints into
 * dates, enums and master data. Values cached with field are built on first read, so later changes
 * to the raw fields do not reach them.
 */
namespace Korvane.Network.Apis;

public partial class GachaSharedBoxGachaDetail
{
    public DateTimeOffset NextResetAt => ServerDateTime.ParseOrDefault(next_reset_at);
    public bool HasNextResetAt => !NextResetAt.IsDefault();

    /// <summary>The boxes have been refilled since this record was made.</summary>
    public bool IsOverNextResetAt => ServerDateTime.IsValidStartAtNotDefault(NextResetAt);

    public bool IsGenesisGacha => is_genesis_gacha;
    public GachaGameEventLinkInfo GameEventLinkInfo => field ??= new(game_event_link_info);
    /// <summary>
    /// Keeps just the fragment boxes, in server order; other item types remain reachable through
    /// shared_boxes.
    /// </summary>
    public GachaSharedBoxGachaSharedBox[] PickupUnits =>
        field ??= [.. shared_boxes.Where(box => box.ItemType == ItemType.sub_unit_fragment)];
}

public partial class GachaSharedBoxGachaSharedBox
{
    public ItemType ItemType => (ItemType)item_type;
    public int SubUnitId => item_id;
    /// <summary>
    /// A failed lookup leaves null uncached, so the next read searches again.
    /// </summary>
    public SubUnitData? SubUnit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(item_id);
    public SubUnitAvatarData? SubUnitAvatar => SubUnit?.FirstAvatar;
}
