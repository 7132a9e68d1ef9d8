/*
 * Counts what the player holds of an item and turns the count into display text. ToPossession
 * reads currencies from the bank or player and stacked items from their own entities; the
 * remaining kinds go to IsOwned, whose yes or no becomes 1 or 0. An entity that is not there
 * yields null along the way, which ends as 0. ToPossessionText adds the checks and the formatting
 * on top.
 */
namespace MasterData;

public static partial class ItemTypeExtensions
{
    /// <summary>How many the player holds; 1 or 0 of what can only be owned once.</summary>
    public static long ToPossession(this ItemType itemType, int id = 0) => itemType switch
    {
        ItemType.oshi => Bank?.TotalOshi,
        ItemType.paid_oshi => Bank?.paid_oshi,
        ItemType.free_oshi => Bank?.free_oshi,
        ItemType.common_oshi => Bank?.common_oshi,
        ItemType.hime => Bank?.TotalHime,
        ItemType.paid_hime => Bank?.paid_hime,
        ItemType.free_hime => Bank?.free_hime,
        ItemType.common_hime => Bank?.common_hime,
        ItemType.export_hime => Player?.ExportHime,
        ItemType.money => Player?.money,
        ItemType.gem => Player?.gem,
        ItemType.remake_point => Player?.remake_point,
        ItemType.legend_point => Player?.legend_point,
        ItemType.consumable_item => EntityRepository.Get<ConsumableItemEntity>()?.GetItem(id).Possession,
        ItemType.equipment_fragment => EntityRepository.Get<PlayerEquipmentFragmentEntity>()?.Get(id).quantity,
        ItemType.sub_unit_fragment => EntityRepository.Get<PlayerSubUnitFragmentEntity>()?.GetFragmentPossession(id),
        ItemType.medal => EntityRepository.Get<PlayerMedalEntity>()?.GetOrNull(id)?.quantity,
        _ => IsOwned(itemType, id) == true ? 1 : (long?)null,
    } ?? 0;

    /// <summary>
    /// Neither ToPossession nor IsOwned has an arm for these four kinds, so asking for their count
    /// would end in a fault report. Check this before showing a count.
    /// </summary>
    public static bool CanDisplayPossession(this ItemType itemType) =>
        itemType is not (ItemType.equipment or ItemType.vip_point or ItemType.mission_pass or ItemType.stage_up_pass);

    /// <summary>The free and the common pocket of a currency are shown as one. Empty before sign-in.</summary>
    public static string ToPossessionText(this ItemType itemType, int itemId, bool isTooltip)
    {
        // GetOrNull is used because the player entity may be absent here. The bank is needed even
        // for items that are not currencies, so without it the text is empty for them too.
        if (EntityRepository.GetOrNull<PlayerEntity>()?.Bank is not { } bank || !itemType.CanDisplayPossession())
            return "";
        // The free and common kinds must show the same figure, so they bypass ToPossession, which
        // would return only the one pocket asked for.
        var count = itemType switch
        {
            ItemType.free_hime or ItemType.common_hime => bank.FreeOnlyHime,
            ItemType.free_oshi or ItemType.common_oshi => bank.FreeOnlyOshi,
            _ => itemType.ToPossession(itemId),
        };
        return LocalizationText.Format(isTooltip ? "CommonTooltip-02" : "CommonPossessionText-01", count.ToRoundString());
    }

    /// <summary>
    /// Null as long as there is no player entity; ToPossession then counts 0.
    /// </summary>
    static PlayerPlayer? Player => EntityRepository.Get<PlayerEntity>()?.Player;
    static PlayerProfileEntity? Profile => EntityRepository.Get<PlayerProfileEntity>();
    static Bank? Bank => EntityRepository.Get<PlayerEntity>()?.Bank;

    /// <summary>
    /// Has three outcomes: true, false, or null when the entity that would know is missing.
    /// ToPossession compares with true, so null counts as not owned. A kind that can be owned only
    /// once needs an arm here, or it is reported as unsupported.
    /// </summary>
    static bool? IsOwned(ItemType itemType, int id) => itemType switch
    {
        ItemType.profile_icon => Profile?.Icons.Exists(icon => icon.profile_icon_id == id),
        ItemType.profile_icon_frame => Profile?.IconFrames.Exists(frame => frame.profile_icon_frame_id == id),
        ItemType.profile_frame => Profile?.Frames.Any(frame => frame.profile_frame_id == id),
        ItemType.emblem => EntityRepository.Get<PlayerEmblemEntity>()?.Emblems.Exists(emblem => emblem.emblem_id == id),
        ItemType.stamp => EntityRepository.Get<ChatStampEntity>()?.HasStampItem(id),
        ItemType.movie => EntityRepository.Get<ArchiveEntity>()?.IsPossessionMovie(id),
        ItemType.voice => EntityRepository.Get<ArchiveEntity>()?.IsPossessionVoice(id),
        ItemType.still => EntityRepository.Get<ArchiveEntity>()?.IsPossessionStill(id),
        _ => DataFault.Report<bool>($"ToPossession未対応のItemType({itemType})です"),
    };
}
