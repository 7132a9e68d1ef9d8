namespace Korvane.Network.Apis;

/// <summary>The one road by which changed quantities reach the entities. A row always carries the new total.</summary>
public static class UpdatedItemExtentions
{
    static PlayerEntity? PlayerEntity => EntityRepository.Get<PlayerEntity>();

    /// <summary>Applies every row, then announces them together.</summary>
    public static ItemUpdatedItem[] ToItemsUpdateEntity(this ItemUpdatedItem[] updatedItems)
    {
        foreach (var item in updatedItems)
            item.ToItemUpdateEntity();

        if (updatedItems.Length > 0)
            Broker.Default.Publish(new UpdateItemEntityMessage());
        if (updatedItems.Any(item => item.ItemType == ItemType.sub_unit_fragment))
            Broker.Default.Publish(new OpenUnitAvatarEffectStartMessage());
        int[] stillIds = [.. updatedItems.Where(item => item.ItemType == ItemType.still).Select(item => item.id)];
        if (stillIds.Length > 0)
            Broker.Default.Publish(new GetStillMessage(stillIds));
        return updatedItems;
    }

    public static void ToItemUpdateEntity(this ItemUpdatedItem item)
    {
        if (!item.IsValid)
            return;
        var (before, after) = ((int)item.before_quantity, (int)item.after_quantity);
        switch (item.ItemType)
        {
            case ItemType.oshi or ItemType.paid_oshi or ItemType.free_oshi or ItemType.common_oshi:
                PlayerEntity?.UpdateOshi(item.ItemType, before, after);
                break;
            case ItemType.hime or ItemType.paid_hime or ItemType.free_hime or ItemType.common_hime:
                PlayerEntity?.UpdateHime(item.ItemType, before, after);
                break;
            case ItemType.export_hime:
                PlayerEntity?.UpdateExportHime(after);
                break;
            case ItemType.money:
                PlayerEntity?.UpdateMoneyBeforeAfter(item.before_quantity, item.after_quantity);
                break;
            case ItemType.gem:
                PlayerEntity?.UpdateGemBeforeAfter(before, after);
                break;
            case ItemType.remake_point:
                PlayerEntity?.UpdateRemakePointBeforeAfter(before, after);
                break;
            case ItemType.legend_point:
                PlayerEntity?.UpdateLegendPointBeforeAfter(before, after);
                break;
            case ItemType.vip_point:
                PlayerEntity?.UpdateVipPointBeforeAfter(before, after);
                break;
            case ItemType.consumable_item:
                EntityRepository.Get<ConsumableItemEntity>()?.ReceivedPresentItem(item.id, after);
                break;
            case ItemType.equipment_fragment:
                EntityRepository.Get<PlayerEquipmentFragmentEntity>()?.Update(item.id, after);
                break;
            case ItemType.sub_unit_fragment:
                EntityRepository.Get<PlayerSubUnitFragmentEntity>()?.Update(item);
                break;
            case ItemType.profile_icon_frame or ItemType.profile_icon or ItemType.profile_frame:
                EntityRepository.Get<PlayerProfileEntity>()?.ReceivedPresentItem(item);
                break;
            case ItemType.emblem:
                EntityRepository.Get<PlayerEmblemEntity>()?.ReceivedPresentItem(item);
                break;
            case ItemType.medal:
                EntityRepository.Get<PlayerMedalEntity>()?.Update(item.id, after);
                break;
            case ItemType.movie:
                EntityRepository.Get<ArchiveEntity>()?.ReceivedPresentItemMovie(item);
                break;
            case ItemType.voice:
                EntityRepository.Get<ArchiveEntity>()?.ReceivedPresentItemVoice(item);
                break;
            case ItemType.still:
                EntityRepository.Get<ArchiveEntity>()?.ReceivedPresentItemStill(item);
                break;
            case ItemType.stamp:
                EntityRepository.Get<ChatStampEntity>()?.ReceivedStampItem(item.id);
                break;
            case ItemType.mission_pass or ItemType.stage_up_pass:
                break;
            default:
                Log.ErrorOnce($"Entityへの反映未対応(type : {item.ItemType})、対応の必要あり！");
                break;
        }
    }

    /// <summary>Lists what was gained in the item toast; losses are not shown.</summary>
    public static void ShowAsToast(this ItemUpdatedItem[] updatedItems, string? overrideTitle = null)
    {
        if (updatedItems.HasReceivedItem())
            Broker.Default.Publish(new ShowItemToastMessage([.. updatedItems.ToCommonItemListContents()], overrideTitle));
    }

    /// <summary>The gains only.</summary>
    public static IEnumerable<CommonItemListContent> ToCommonItemListContents(this ItemUpdatedItem[] updatedItems) =>
        updatedItems.Where(item => item.Gain > 0).Select(item => item.ToCommonItemListContent());

    public static IEnumerable<ItemThumbnailData> ToThumbnails(this ItemUpdatedItem[] updatedItems) =>
        updatedItems.Select(item => item.ToThumbnailData());

    public static bool HasReceivedItem(this ItemUpdatedItem[] updatedItems) => updatedItems.Any(item => item.Gain > 0);
}
