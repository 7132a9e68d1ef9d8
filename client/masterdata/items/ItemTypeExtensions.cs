/*
 * Answers questions about an item from its type and id: its name, description, thumbnail,
 * category, validity and the files it needs. Most texts come through Look, which returns null for
 * a kind it does not know; the caller then reports that through Unsupported. Sub unit fragments
 * have no arm in Look and are described by the first avatar of their sub unit instead. IsValid
 * counts a missing row as not valid, since null fails its patterns.
 */
using System.Runtime.CompilerServices;

namespace MasterData;

/// <summary>What an item of any kind is called and looks like. The id of a currency means nothing; other ids name a row.</summary>
public static partial class ItemTypeExtensions
{
    /// <summary>
    /// Read anew on each use, so no reference to an earlier set of tables is kept.
    /// </summary>
    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// Money and gem take their names from localization although Look knows them too. For a sub
    /// unit fragment the id is that of the sub unit. A profile icon's own name is placed inside a
    /// title text. A missing row gives a blank name, not an unsupported report.
    /// </summary>
    public static string ToName(this ItemType itemType, int id) => itemType switch
    {
        ItemType.money => LocalizationText.Get("money"),
        ItemType.gem => LocalizationText.Get("gem"),
        ItemType.sub_unit_fragment => LocalizationText.Format("SubUnitFragmentName", FirstAvatarOf(id)?.Name),
        ItemType.profile_icon => LocalizationText.Format("ProfileIconsTitle", Look(itemType, id)?.Name),
        _ => Look(itemType, id)?.Name ?? Unsupported(itemType),
    };

    /// <summary>
    /// Has to treat sub unit fragments apart, as Look returns null for them.
    /// </summary>
    public static string ToDescription(this ItemType itemType, int id)
    {
        if (itemType != ItemType.sub_unit_fragment)
            return Look(itemType, id)?.Description ?? Unsupported(itemType);
        // The text needs both the avatar's fragment requirement and its name, so without an avatar
        // it is left empty.
        return FirstAvatarOf(id) is { } avatar
            ? LocalizationText.Format("avatar_fragment_description", avatar.RequiredFragment, avatar.Name)
            : "";
    }

    /// <summary>Not for the kinds that have a thumbnail widget of their own, such as equipment and emblems.</summary>
    public static string ToThumbnailId(this ItemType itemType, int itemId) =>
        (itemType == ItemType.stage_up_pass ? OtherView(itemType) : Look(itemType, itemId))?.ThumbnailId ?? Unsupported(itemType);

    /// <summary>Consumable items are filed by their effect instead.</summary>
    public static string ToCategoryName(this ItemType itemType) => LocalizationText.Get(itemType switch
    {
        ItemType.money => "ItemTypeCategoryName-Money",
        ItemType.gem => "ItemTypeCategoryName-Gem",
        ItemType.equipment => "ItemTypeCategoryName-Equipment",
        ItemType.equipment_fragment => "ItemTypeCategoryName-EquipmentFragment",
        ItemType.remake_point => "ItemTypeCategoryName-RemakePoint",
        ItemType.legend_point => "ItemTypeCategoryName-LegendPoint",
        ItemType.profile_icon_frame => "ItemTypeCategoryName-IconFrame",
        ItemType.emblem => "ItemTypeCategoryName-Emblem",
        ItemType.medal => "ItemTypeCategoryName-Medal",
        ItemType.vip_point => "ItemTypeCategoryName-VipPoint",
        ItemType.movie => "ItemTypeCategoryName-Movie",
        ItemType.voice => "ItemTypeCategoryName-Voice",
        ItemType.still => "ItemTypeCategoryName-Still",
        ItemType.stamp => "ItemTypeCategoryName-Stamp",
        ItemType.profile_frame => "ItemTypeCategoryName-ProfileFrame",
        ItemType.consumable_item => DataFault.Report<string>("ConsumableItemEffectTypeのToCategoryNameを使ってください。"),
        _ => null,
    });

    /// <summary>Whether the item is within its period; true for a kind without periods.</summary>
    public static bool IsValid(this ItemType itemType, int id) => itemType switch
    {
        ItemType.consumable_item => Tables.ConsumableItem.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.emblem => Tables.ProfileEmblem.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.medal => Tables.Medal.FirstOrDefaultWithErrorLog(id) is { IsWithinPeriod: true },
        ItemType.movie => Tables.Movie.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.voice => Tables.Voice.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.still => Tables.Photo.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.stamp => Tables.ChatStamp.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        ItemType.profile_frame => Tables.ProfileFrame.FirstOrDefaultWithErrorLog(id) is { IsValid: true },
        _ => true,
    };

    /// <summary>
    /// The type is tested first, so ids of other kinds are never looked up among the consumable
    /// items. A missing row has no effect type and gives false.
    /// </summary>
    public static bool IsBox(this ItemType type, int id) =>
        type == ItemType.consumable_item && Tables.ConsumableItem.FirstOrDefaultWithErrorLog(id)?.EffectType
            is ConsumableItemEffectType.select_box or ConsumableItemEffectType.lottery_box
            or ConsumableItemEffectType.hybrid_box or ConsumableItemEffectType.fixed_box;

    /// <summary>
    /// Compares by number, so the oshi kinds must stay contiguous in ItemType. A new member
    /// numbered between oshi and common_oshi would count as oshi here and be looked up in the view
    /// token table.
    /// </summary>
    public static bool IsOshi(this ItemType type) => type is >= ItemType.oshi and <= ItemType.common_oshi;

    /// <summary>
    /// The same range rule applies from hime to common_hime; export_hime is tested separately.
    /// </summary>
    public static bool IsHime(this ItemType type) => type is >= ItemType.hime and <= ItemType.common_hime;

    /// <summary>
    /// Look uses this to decide which kinds are cast to ItemViewTokenType, so widening it requires
    /// matching members there.
    /// </summary>
    public static bool IsOshiOrHime(this ItemType type) => type.IsOshi() || type.IsHime();

    /// <summary>
    /// Kept apart from IsOshiOrHime because Look finds export_hime in the other view table.
    /// </summary>
    public static bool IsOshiOrHimeOrExportHime(this ItemType type) => type.IsOshiOrHime() || type == ItemType.export_hime;

    /// <summary>
    /// The totals oshi and hime do not count as paid.
    /// </summary>
    public static bool IsPaid(this ItemType type) => type is ItemType.paid_oshi or ItemType.paid_hime;

    /// <summary>The files that must be fetched before the item can be shown in full.</summary>
    public static IEnumerable<DownloadInformation> ToDownloadInfoList(this ItemType itemType, int id)
    {
        // The value put into the download paths, typed as object because fragments use the numeric
        // id and stills a text id. A still with no row or an empty ResourceId is reported. Other
        // kinds get null, meaning nothing to fetch. This part runs at the call, not when the
        // result is enumerated.
        object? resource = itemType switch
        {
            ItemType.sub_unit_fragment => id,
            ItemType.still when Tables.Photo.FirstOrDefaultWithErrorLog(id) is { ResourceId: not "" } still => still.ResourceId,
            ItemType.still => DataFault.Report<string>($"DL対象のスチルが存在しません。ResourceId.Id => {id}"),
            _ => null,
        };
        // The filter and the path building run on enumeration. A null resource drops each row, so
        // the result is empty. Otherwise a row path such as a/{0} with id 5 becomes a/5, and one
        // item type may have several rows, whose files are joined into one sequence.
        return Tables.DlcItemToDownloadAssets
            .Where(row => resource is not null && row.ItemType == itemType)
            .SelectMany(row => Indexer.GetDownloadInfoList(string.Format(row.Path, resource), row.DlcAssetType.ToWarehouseType()));
    }

    /// <summary>
    /// Null if the sub unit is missing, which is also logged, or if it has no first avatar.
    /// </summary>
    static SubUnitAvatarData? FirstAvatarOf(int subUnitId) => Tables.SubUnit.FirstOrDefaultWithErrorLog(subUnitId)?.FirstAvatar;

    /// <summary>
    /// Leave operation out when calling: the compiler fills in the calling method's name, so a call
    /// in ToName reports ToName as the operation.
    /// </summary>
    static string Unsupported(ItemType itemType, [CallerMemberName] string operation = "") =>
        DataFault.ReportText($"{operation}未対応のItemType({itemType})です");
}
