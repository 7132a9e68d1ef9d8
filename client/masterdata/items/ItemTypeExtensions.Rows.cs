/*
 * Finds the table row behind an item and reduces it to a name, a description and an optional
 * thumbnail id. Look picks the table by kind, and the Describe overloads fetch the row and project
 * it. Oshi and hime kinds are cast to ItemViewTokenType by number, so both enums must keep the
 * same values for them. The kinds handled by OtherView are found by type alone and ignore the id.
 */
namespace MasterData;

public static partial class ItemTypeExtensions
{
    /// <summary>What the item's row says about it: blank when the row is missing, null for a kind without rows.</summary>
    static ItemLook? Look(ItemType itemType, int id) => itemType switch
    {
        _ when itemType.IsOshiOrHime() => Describe(
            Tables.ViewToken.RequiredWith(row => row.ItemViewTokenType, (ItemViewTokenType)itemType),
            row => new(row.Name, row.Tooltip, row.ThumbnailId)),
        ItemType.export_hime or ItemType.money or ItemType.gem or ItemType.remake_point or ItemType.legend_point or ItemType.vip_point
            or ItemType.passport or ItemType.mission_pass => OtherView(itemType),
        ItemType.consumable_item => Describe(Tables.ConsumableItem, id, row => new(row.Name, row.Description, $"{row.ThumbnailId}")),
        ItemType.equipment => Describe(Tables.Equipment, id, row => new(row.Name, row.Text)),
        ItemType.equipment_fragment => Describe(Tables.EquipmentFragment, id, row => new(row.Name, row.Text, $"{row.ThumbnailId}")),
        ItemType.profile_icon_frame => Describe(Tables.ProfileIconFrame, id, row => new(row.Name, row.Description)),
        ItemType.emblem => Describe(Tables.ProfileEmblem, id, row => new(row.Name, row.Description)),
        ItemType.medal => Describe(Tables.Medal, id, row => new(row.Name, row.Description, $"{row.ThumbnailId}")),
        ItemType.movie => Describe(Tables.Movie, id, row => new(row.Name, row.Description)),
        ItemType.voice => Describe(Tables.Voice, id, row => new(row.GetName(), row.GetDescription())),
        ItemType.still => Describe(Tables.Photo, id, row => new(row.Name, row.Description, row.ResourceId)),
        ItemType.profile_icon => Describe(Tables.ProfileIcon, id, row => new(row.Name, row.Description)),
        ItemType.stage_up_pass => Describe(Tables.StageUpPass, id, row => new(row.Name, row.Description)),
        ItemType.stamp => Describe(Tables.ChatStamp, id, row => new(row.Name, row.Description, $"{row.ResourceId}")),
        ItemType.profile_frame => Describe(Tables.ProfileFrame, id, row => new(row.Name, row.Description)),
        _ => null,
    };

    /// <summary>
    /// Also called directly by ToThumbnailId for stage_up_pass, because the row that Look uses for
    /// that kind supplies no thumbnail.
    /// </summary>
    static ItemLook OtherView(ItemType itemType) =>
        Describe(Tables.ViewOther.RequiredWith(row => row.ItemType, itemType), row => new(row.Name, row.Tooltip, row.ThumbnailId));

    /// <summary>
    /// For tables searched by id; a missing row is logged here and then becomes a blank look.
    /// </summary>
    static ItemLook Describe<T>(T[] table, int id, Func<T, ItemLook> describe) where T : class, IMasterData =>
        Describe(table.FirstOrDefaultWithErrorLog(id), describe);

    /// <summary>
    /// Blank strings rather than null keep a missing row apart from an unsupported kind: callers
    /// apply ?? Unsupported, which must not report the kind when only the row is absent.
    /// </summary>
    static ItemLook Describe<T>(T? row, Func<T, ItemLook> describe) where T : class => row is null ? new("", "", "") : describe(row);

    /// <summary>
    /// ThumbnailId stays null for kinds whose row gives none, and ToThumbnailId then reports them
    /// as unsupported.
    /// </summary>
    readonly record struct ItemLook(string Name, string Description, string? ThumbnailId = null);
}
