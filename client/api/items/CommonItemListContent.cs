namespace Pellox.Common;

/// <summary>One row of a list of received, bought or offered items.</summary>
public sealed class CommonItemListContent
{
    public CommonItemListContent(ItemType itemType, int id, long count) => (ItemType, Id, Count) = (itemType, id, count);

    public CommonItemListContent(int equipmentId, int playerEquipmentId, long count, int level)
        : this(ItemType.equipment, equipmentId, count) => (PlayerEquipmentId, Level) = (playerEquipmentId, level);

    /// <summary>The coin form, which brings its own name and picture.</summary>
    public CommonItemListContent(ItemType itemType, string coinName, string thumbnailId, long count)
        : this(itemType, 0, count) => (ViewCoinName, ThumbnailId, IsViewCoin) = (coinName, thumbnailId, true);

    public CommonItemListContent(int avatarId, int talentType) => (AvatarId, TalentType) = (avatarId, talentType);

    public ItemType ItemType { get; set; }
    public int Id { get; set; }
    public string ThumbnailId { get; set; } = "";
    public long Count { get; set; }
    public int Level { get; set; }
    public int PlayerEquipmentId { get; set; }
    public string ViewCoinName { get; set; } = "";
    public bool IsViewCoin { get; set; }
    public int AvatarId { get; set; }
    public int TalentType { get; set; }

    public void AddCount(long value) => Count += value;
}
