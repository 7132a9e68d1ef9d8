/*
 * Shows a single piece in a showcase and a panel, both fed from the same parameter so that they
 * agree. The caller gives either a finished parameter or only a level id, from which a preview
 * piece is built.
 */
namespace Korvane.Common.Equipment;

/// <summary>Shows one piece, which need not be the player's.</summary>
public sealed class CommonEquipmentMountDialogLayer : ItemSheetLayer<CommonEquipmentMountDialogProperties>
{
    public EquipmentShowcase showcase = null!;
    public EquipmentPanel equipmentPanel = null!;

    protected override WalletItem[]? Wallet => null;

    protected override bool Prepare()
    {
        // A finished parameter wins over the level id. If neither leads to a piece, false is
        // returned before anything is filled.
        if ((Properties.Parameter ?? OfLevel()) is not { } parameter)
            return false;
        showcase.Setup(parameter.Model);
        equipmentPanel.Setup(parameter);
        return true;
    }

    EquipmentPanel.Parameter? OfLevel() => Tables.EquipmentLevel.FirstOrDefaultWithErrorLog(Properties.EquipmentLevelId) is { } level
        ? EquipmentPanel.Parameter.CreateForMountDialog(level.EquipmentId, level.Id, starCount: 1)
        : null;
}
