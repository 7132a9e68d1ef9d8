/*
 * Shows one of several inventory lists at a time, with badges, point counts and a wallet beside
 * them. A tab change runs ShowTab, which stores the tab in Properties, the same place
 * OnLayerAppearOnce reads the tab to select first. Tab positions count from zero and
 * InventoryTabType from one, so the code shifts by one each way. ShowBalances reads the
 * repositories afresh on each appearance and after either update message.
 */
using Korvane.Common;

namespace Korvane.Town.Inventory;

/// <summary>The Prop Room: props, sundries and parts on three tabs. While the last is open it is in the state "parts".</summary>
public sealed class TownInventoryLayer : ViewLayer<TownInventoryProperties>
{
    /// <summary>In the order of the tabs.</summary>
    [Below] public List<InventoryListBase> lists = [];

    public CommonPushButtonGroup group = null!;
    public InventorySubMenu subMenu = null!;
    public CommonBadge equipmentBadge = null!;
    public CommonBadge itemBadge = null!;
    public Text remakePointCount = null!;
    public Text legendPointCount = null!;
    public WalletContents walletContents = null!;
    public CommonPushButton touchCloseButton = null!;

    protected override void InitializeOnce()
    {
        touchCloseButton.OnClickUp.AddListener(() =>
            Broker.Default.Publish(new OpenPreparationListMessage(IsOpen: true, IsWayBack: true)));
        group.OnUpdateSelectButton.AddListener(tab => ShowTab((InventoryTabType)(tab.Index + 1)));
        Broker.Default.Subscribe<UpdateEquipmentBadge>(_ => ShowBalances()).AddTo(this);
        Broker.Default.Subscribe<UpdateItemEntityMessage>(_ => ShowBalances()).AddTo(this);
        this.PauseUnitEntrance();
    }

    /// <summary>
    /// A stored type of 0 would give -1 and is clamped to the first tab, while a type past the last
    /// list lands on the last tab. At least one list is needed, since Math.Clamp throws when its
    /// upper bound is below the lower.
    /// </summary>
    protected override void OnLayerAppearOnce() => group.SelectedIndex(Math.Clamp((int)Properties.CurrentTabType - 1, 0, lists.Count - 1));

    protected override void OnLayerAppear()
    {
        ShowBalances();
        walletContents.UpdateWallets(isActive: true, [new(ItemType.export_hime), new(ItemType.money)], isAnimated: true);
    }

    void ShowTab(InventoryTabType shown)
    {
        Properties.CurrentTabType = shown;
        // Each enum value must have a list at its number minus one, or the lookup throws.
        foreach (var tab in Enum.GetValues<InventoryTabType>())
            lists[(int)tab - 1].SetShown(tab == shown);
        subMenu.Show(shown);
        Node.SetState("parts", shown == InventoryTabType.EquipmentFragment);
    }

    void ShowBalances()
    {
        equipmentBadge.SetActive(EntityRepository.Get<PlayerEquipmentEntity>().IsInventoryCapacityFull);
        itemBadge.SetCount(EntityRepository.Get<ConsumableItemEntity>().Items.Count(item => item.IsBadgeOn()));
        remakePointCount.Set(ItemType.remake_point.ToPossession());
        legendPointCount.Set(ItemType.legend_point.ToPossession());
    }
}
