/*
 * Lists score marks and treasure boxes from the master data. OnStart walks the damage table and
 * fills one DamageElement per row, then walks the boxes and fills a DamageRewardBoxRow for each,
 * which in turn fills a thumbnail for each possible find. Boxes and rewards are joined by rarity
 * alone.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The marks at which boxes come up, and what each kind of box may hold.</summary>
public sealed class DamageTab : Component
{
    [Prototype] public DamageElement damageElementTemplate = null!;
    [Prototype] public DamageRewardBoxRow damageRewardBoxRowTemplate = null!;

    protected override void OnStart()
    {
        var tables = MasterDataManager.Current;
        var (marks, rows) = (new ComponentPool(damageElementTemplate), new ComponentPool(damageRewardBoxRowTemplate));
        // The count is the row's position, not a column: the third row shows 3, so the order of
        // the table matters.
        foreach (var (index, mark) in tables.GuildHuntDamage.Index())
            marks.Get<DamageElement>().Setup(mark.TotalDamage, index + 1);
        var boxes = tables.GuildHuntTreasureBox.Where(row => row.Rarity != GuildHuntRarity.none);
        foreach (var box in boxes.OrderByDescending(row => row.Rarity))
        {
            var finds = tables.GuildHuntReward.AllWith(row => row.Rarity, box.Rarity);
            // A box whose rarity has no rewards gets no row. Finds of one type stand together,
            // higher item ids first: ids 5 and 9 of the same type come as 9, 5.
            if (finds is not [])
                rows.Get<DamageRewardBoxRow>().Setup(box, finds.OrderBy(row => row.RewardType).ThenByDescending(row => row.RewardItemId));
        }
    }
}

public sealed class DamageElement : Component
{
    public Text needPvText = null!;
    public Text quantityText = null!;

    public void Setup(int neededScore, int boxCount)
    {
        needPvText.Set(neededScore);
        quantityText.Set(boxCount);
    }
}

public sealed class DamageRewardBoxRow : Component
{
    public CommonItemTypeThumbnail boxItemThumbnail = null!;
    public Text nameText = null!;
    [Prototype] public CommonItemTypeThumbnail find = null!;

    public void Setup(GuildHuntTreasureBoxData box, IEnumerable<GuildHuntRewardData> finds)
    {
        boxItemThumbnail.Setup(ItemType.consumable_item, box.ItemId, 0);
        nameText.Value = ItemType.consumable_item.ToName(box.ItemId);
        var thumbnails = new ComponentPool(find);
        foreach (var row in finds)
            thumbnails.Get<CommonItemTypeThumbnail>().Setup(row.RewardType, row.RewardItemId, row.RewardQuantity);
    }
}
