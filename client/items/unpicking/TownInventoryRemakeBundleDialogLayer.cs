/*
 * Unpicks all pieces of the ticked grades and remembers the ticks on the device. Each change of
 * the check boxes saves them in settings and updates the proceeds and the button, while Recount
 * fills the boxes again from those settings. Remake asks first if the confirm utility returns a
 * warning, then SendRemake sends the grades and shows the result.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>Unpicks whole grades at once. It asks only if something valuable is among them.</summary>
public sealed class TownInventoryRemakeBundleDialogLayer : ItemSheetLayer
{
    public GradeFilterCheckBoxGroup filterCheckBoxGroup = null!;
    public RemakeYield proceeds = null!;

    readonly RemakeBundleSettings settings = RemakeBundleSettings.Load();

    protected override WalletItem[] Wallet => [new(ItemType.remake_point)];

    protected override bool Prepare()
    {
        // Added before Recount runs at the end of Prepare, so that it does not miss an update
        // raised by the first setup.
        filterCheckBoxGroup.OnUpdateStatus.AddListener(() =>
        {
            settings.Update(filterCheckBoxGroup.checkBoxes.Select(box => (box.gradeType, box.IsOn)));
            proceeds.Setup(filterCheckBoxGroup.CheckedEquipments);
            SetUsable(ButtonType.Normal1, filterCheckBoxGroup.Executable);
        });
        // Pieces that come or go while the dialog is open change the counts, so both messages set
        // the boxes up again. The ticks survive because they are read back from settings.
        Broker.Default.Subscribe<IAddPlayerEquipmentMessage>(_ => Recount()).AddTo(this);
        Broker.Default.Subscribe<IRemovePlayerEquipmentMultipleMessage>(_ => Recount()).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, Remake);
        Recount();
        return true;
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The order of conditions matters: PopTo acts only once the reward sheet was closed and
        // nothing is left to unpick, and the message goes out only if it succeeds.
        if (viewName == "CommonGetRewardDialog" && filterCheckBoxGroup.NotExistsExecutableEquipments && ViewDirector.PopTo("TownInventory"))
            Broker.Default.Publish(new ActiveWalletBar(false));
    }

    void Recount() => filterCheckBoxGroup.Setup(displayEquipmentCount: true, settings.IsOn);

    void Remake()
    {
        if (!filterCheckBoxGroup.CheckExecutable("TownInventoryRemakeBundleMountDialogLayer-NoRamakable"))
            return;
        // With false, the utility returns null when no piece deserves a warning, and the request
        // goes out unasked.
        if (RemakeConfirmUtility.CheckAndGetRemakeConfirmDialogProperties(filterCheckBoxGroup.CheckedEquipments, false) is { } warning)
            this.Ask(warning, SendRemake);
        else
            SendRemake();
    }

    void SendRemake() => this.Send(new EquipmentRemakeGradeTypesRequest { grade_types = filterCheckBoxGroup.CheckedGradeTypes },
        response => RemakeConfirmUtility.ShowResult(response.inserted_equipments, response.updated_items));
}
