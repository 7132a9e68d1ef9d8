/*
 * Links sub unit records to master data and to the player's own units in MultiPvpEntity. A unit
 * counts as used while its site_id is above zero, so ReleaseSiteStack frees it by writing 0.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpPlayerMultiPvpSubUnitForTop
{
    /// <summary>It stands in a site's defence.</summary>
    public bool IsUsed => site_id > 0;

    public void ReleaseSiteStack() => site_id = 0;
}

public partial class MultiPvpPlayerMultiPvpSubUnit
{
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public SubUnitAvatarData? SubUnitAvatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    public MultiPvpPlayerMultiPvpSubUnitForTop? PlayerSubUnit =>
        EntityRepository.Get<MultiPvpEntity>()?.MapInformation?.GetUnit(player_sub_unit_id);
    /// <summary>
    /// Read from the entity's current map data, and 0 when the entity, its map or the unit is
    /// missing.
    /// </summary>
    public int UseableCount => PlayerSubUnit?.useable_count ?? 0;
}

public partial class MultiPvpSiteHistoryDeckUnit
{
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public SubUnitAvatarData? SubUnitAvatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
}
