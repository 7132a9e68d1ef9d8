using Korvane.Common;

namespace Korvane.Town.Inventory;

/// <summary>How full the Prop Room is, and the way to more room. It is in the state "full" at the limit.</summary>
public sealed class InventoryCapacity : Component
{
    public Text possessionCount = null!;
    public CommonPushButton extendMaxPossessionButton = null!;

    /// <summary>Written in place of the count of all, while a filter hides some.</summary>
    public int? ShownCount
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    static PlayerEquipmentEntity Owned => EntityRepository.Get<PlayerEquipmentEntity>();

    protected override void OnCreated()
    {
        extendMaxPossessionButton.OnClickUp.AddListener(Extend);
        Broker.Default.Subscribe<UpdateEquipmentBadge>(_ => Show()).AddTo(this);
        Show();
    }

    void Show()
    {
        possessionCount.Format(ShownCount ?? Owned.InventoryCount, Owned.MaxEquipmentCount);
        Node.SetState("full", Owned.IsInventoryCapacityFull);
    }

    void Extend()
    {
        var step = Owned.AddedMaxEquipmentCount + 1;
        var band = MasterDataManager.Current.EquipmentCount
            .FirstOrDefault(row => row.FromCount <= step && (row.ToCount == 0 || step <= row.ToCount));
        if (band is null)
        {
            this.ShowLocalizedToast("TownInventoryLayer-EquipmentSlotLimit");
            return;
        }
        ViewDirector.Current.Push("CommonAddCountUsingBankDialog", new CommonAddCountUsingBankDialogProperties
        {
            DialogType = CommonAddCountUsingBankDialogLayer.DialogType.EquipmentPossessionLimit,
            NeededItemType = band.ItemType,
        });
    }
}
