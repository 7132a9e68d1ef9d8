namespace Pellox.Common;

/// <summary>A row of a list of received, bought or offered items. The amount stands in its own label, or else in the line.</summary>
public sealed class CommonItemListCell : InfiniteGridCell
{
    public Text text = null!;
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text? quantityText;

    /// <summary>Is given the name and the amount.</summary>
    public string TextLocalizationKey { get; set; } = "CommonItemListCell-01";

    /// <summary>Is given the level, the name and the amount.</summary>
    public string TextWithLevelLocalizationKey { get; set; } = "CommonItemListCell-02";

    public void Setup(CommonItemListContent content)
    {
        thumbnail.Node.SetActive(true);
        if (content is { IsViewCoin: false, AvatarId: not 0 })
        {
            ShowUnit(content);
            return;
        }
        var name = content.IsViewCoin ? content.ViewCoinName : content.ItemType.ToName(content.Id);
        text.Value = content is { IsViewCoin: false, Level: > 0 }
            ? LocalizationText.Format(TextWithLevelLocalizationKey, content.Level, name, content.Count)
            : LocalizationText.Format(TextLocalizationKey, name, content.Count);
        quantityText?.SetOrHide(content.Count);
        var id = content.ItemType == ItemType.equipment ? content.PlayerEquipmentId : content.Id;
        thumbnail.Setup(content.ItemType, id, 0, thumbnailId: content.IsViewCoin ? content.ThumbnailId : null);
    }

    public void DisableThumbnail() => thumbnail.Node.SetActive(false);

    public void SetHideTooltipDetailButton(bool isHide) => thumbnail.IsHideTooltipDetailButton = isHide;

    void ShowUnit(CommonItemListContent content)
    {
        var avatar = MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(content.AvatarId);
        text.Value = avatar?.FullName ?? "";
        quantityText?.Node.SetActive(false);
        if (avatar is null)
            DisableThumbnail();
        else
            thumbnail.Setup(avatar, content.TalentType);
    }
}
