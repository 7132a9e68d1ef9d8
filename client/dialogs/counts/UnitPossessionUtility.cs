/*
 * Finds the price step for the next purchase of room, and pushes the purchase dialog with that
 * step's currency or shows a toast if no step covers it.
 */
namespace Korvane.Common;

public static class UnitPossessionUtility
{
    /// <summary>Offers the next step of room for performers, or says that there is none.</summary>
    public static void PushAddUnitPossessionLimit(Component component)
    {
        var next = EntityRepository.Get<PlayerEntity>().AddedMaxUnitInventoryCount + 1;
        IAddCountMasterData[] rows = MasterDataManager.Current.PlayerSubUnitInventoryLimit;
        // Both ends of a step count: with 4 added, next is 5, which a step from 3 to 5 still
        // covers.
        if (Array.Find(rows, row => row.From <= next && (row.IsEndless || next <= row.To)) is not { } step)
        {
            component.ShowLocalizedToast("UnitLimtMaxExtendedMessage");
            return;
        }
        ViewDirector.Current.Push(CommonAddCountUsingBankDialogLayer.ViewName, new CommonAddCountUsingBankDialogProperties
        {
            DialogType = CommonAddCountUsingBankDialogLayer.DialogType.UnitPossessionLimit,
            NeededItemType = step.PriceItemType,
        });
    }
}
