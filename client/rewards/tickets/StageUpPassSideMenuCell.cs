/*
 * Shows one pass group in the side menu. Setup rewrites the banner, name, badge and time for the
 * group it is given and keeps only the group's id. The click handler is attached once in OnCreated
 * and reads that id when clicked, so a cell set up again reports its latest group.
 */
namespace Korvane.Town.StageUpPass;

public sealed class StageUpPassSideMenuCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text nameText = null!;
    public CommonBadge goBadge = null!;

    int passGroupId;

    public void Setup(StageUpPassPassGroup group, bool isSelected, bool isBadgeOn)
    {
        passGroupId = group.pass_group_id;
        nameText.Value = group.name;
        banner.Button.IsOn = isSelected;
        banner.SetupTextureLoader(ResourcePaths.Format(PathType.StageUpPassBanner, group.resource_id, Locale.Current.LanguageShort));
        banner.ItemInfoGo.SetActive(false);
        if (group.PaymentType.ToItemType() is (ItemType.hime or ItemType.oshi) and var currency)
        {
            banner.SetupItemInfo(currency, 0, currency.ToPossession());
            // A bare number at the counter would read as the price.
            banner.itemPossesionText.Value = currency.ToPossessionText(0, isTooltip: false);
        }
        // Hidden first, so that a cell set up again for a group without an end does not keep an
        // earlier group's time.
        banner.RemainingTimeGo.SetActive(false);
        if (group.HasEndAt)
            banner.SetupRemainingTime(group.EndAt);
        goBadge.SetActive(isBadgeOn);
    }

    protected override void OnCreated() => banner.Button.OnClickUp.AddListener(() =>
    {
        // IsOn marks the selected group, so clicking it again publishes nothing.
        if (!banner.Button.IsOn)
            this.PublishInTown(new ClickSideMenuMessage(passGroupId));
    });
}
