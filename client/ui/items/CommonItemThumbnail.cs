/*
 * Turns an item id, a ready thumbnail id or a path type into a picture path and shows it with a
 * count. The Set overloads, SetFragment and SetGuildThumbnail each work out a path and end in
 * Show, which fills the loader and the count. SetWorth colours ground and frame apart from that:
 * of the setters only the one for ItemThumbnailData calls it, so after the others the colours stay
 * as they were.
 */
namespace Pellox.Common;

/// <summary>A plain item's picture, with its count where the layout has a text for it.</summary>
public sealed class CommonItemThumbnail : Component
{
    public UITextureLoader loader = null!;
    public Icon? ground;
    public AvatarRarityBase? frame;
    public Text? bottomText;

    public void Set(int id, long quantity, bool isResumeReload = true) => Set($"{id}", quantity, isResumeReload);

    /// <summary>
    /// An empty id gives an empty path, not a path formatted around nothing.
    /// </summary>
    public void Set(string thumbnailId, long quantity, bool isResumeReload = true) =>
        Show(thumbnailId is "" ? "" : ResourcePaths.Format(PathType.ItemThumbnail, thumbnailId), quantity, isResumeReload);

    public void Set(PathType pathType, long quantity, bool isResumeReload = true) =>
        Show(ResourcePaths.Get(pathType), quantity, isResumeReload);

    public void Set(ItemThumbnailData data, bool isResumeReload = true)
    {
        SetWorth(data.ItemType);
        // A fragment's path is built from its ItemId, under a path type of its own; ThumbnailId is
        // not read for it.
        if (data.ItemType == ItemType.equipment_fragment)
            SetFragment(data.ItemId, data.Quantity);
        else
            Set(data.ThumbnailId, data.Quantity, isResumeReload);
    }

    public void SetFragment(int id, long quantity, bool isResumeReload = true) =>
        Show(
            ResourcePaths.Format(PathType.EquipmentFragmentThumbnail, ItemType.equipment_fragment.ToThumbnailId(id)), quantity,
            isResumeReload);

    public void SetGuildThumbnail(int id)
    {
        // An id without a row leaves the earlier picture and count in place.
        if (MasterDataManager.Current.GuildIcon.FirstOrDefaultWithErrorLog(id) is { } icon)
            Show(ResourcePaths.Format(PathType.GuildThumbnail, icon.ResourceId), 1, isResumeReload: true);
    }

    public void Show(string path, long quantity, bool isResumeReload)
    {
        loader.Show(path, isResumeReload);
        bottomText?.Set(quantity);
    }

    /// <summary>Items have no rarity, so the frame goes by their kind: paper for small change, gold for what money buys.</summary>
    public void SetWorth(ItemType type)
    {
        var worth = type switch
        {
            ItemType.money or ItemType.remake_point or ItemType.vip_point => AvatarRarity.n,
            ItemType.consumable_item => AvatarRarity.r,
            _ => type.IsOshiOrHimeOrExportHime() ? AvatarRarity.ssr : AvatarRarity.sr,
        };
        ground?.Picture = Marks.Ground(worth);
        frame?.Setup(worth);
    }
}
