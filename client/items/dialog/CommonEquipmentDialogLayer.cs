/*
 * Shows one owned piece in a tabbed dialog, where it can be locked, sold, taken off or exchanged.
 * Prepare wires the handlers and does the first Refresh, and Open then lays out the foot for a
 * worn or an unworn piece. Refresh puts a piece into model and redraws tabs, slots and lock from
 * it. Changes made on the server come back as update messages of the entity, and
 * OnUpdatePlayerEquipment decides whether they concern this dialog. What the opener learns goes
 * through exitProperties, one object that is flagged in place.
 */
using Korvane.Common.Messages;
using Korvane.Town.Member;

namespace Korvane.Common.Equipment;

/// <summary>One owned prop and all that can be done with it. It follows the prop by the entity's messages.</summary>
public sealed partial class CommonEquipmentDialogLayer : ItemSheetLayer<CommonEquipmentDialogProperties>
{
    public EquipmentDialog equipmentDialog = null!;
    public CommonPushButton lockButton = null!;

    readonly CommonEquipmentDialogExitProperties exitProperties = [];
    EquipmentEquipment model = null!;

    /// <summary>
    /// The tab index counts from 0 and the enum from 1, so index 1 is Strengthen, the tab that adds
    /// the two consumables.
    /// </summary>
    protected override WalletItem[] Wallet => dialog.ViewTabIndex + 1 == (int)EquipmentDialogTabType.Strengthen
        ?
        [
            new(ItemType.consumable_item, ConsumableItemHelper.StoneItemId),
            new(ItemType.consumable_item, ConsumableItemHelper.CrystalItemId),
            new(ItemType.hime),
            new(ItemType.money),
        ]
        : [new(ItemType.hime), new(ItemType.money)];

    bool IsWorn => Properties.IsActiveMemberEquipments;
    CustomizeTab CustomizeTab => equipmentDialog.GetTab<CustomizeTab>();

    protected override bool Prepare()
    {
        // Answer refers to this one object from the start, so a later write to IsUpdated needs no
        // second assignment.
        Answer = exitProperties;
        // Leaves before anything is subscribed when the piece is no longer owned.
        if (Owned.Get(Properties.PlayerEquipmentId) is not { } piece)
            return false;
        Broker.Default.Subscribe<IUpdatePlayerEquipmentMessage>(OnUpdatePlayerEquipment).AddTo(this);
        TownBroker.Current.Subscribe<EquipmentEnhancedMessage>(_ => exitProperties.IsUpdated = true).AddTo(this);
        // The choice between taking off and selling is made once here, and Open labels the button
        // by the same IsWorn. The two must stay in step.
        dialog.OnAnswer(ButtonType.Normal1, IsWorn ? () => UnlessLocked(Unequip) : Sell);
        // The slot is looked up at the click, so after a swipe it is the one now shown.
        // equipped_index counts from 1.
        dialog.OnAnswer(ButtonType.Normal2, () => UnlessLocked(() => OpenChangeDialog(slots[model.equipped_index - 1])));
        OnTab(ShowWallet);
        lockButton.OnClickUp.AddListener(ToggleLock);

        // A prop can come back to the room still kept safe, and must not be stuck so.
        lockButton.Node.SetActive(Properties.LockButtonEnable || piece.IsLocked);
        InitializeSlots();
        Refresh(piece, resetCustomizeTab: true);
        return true;
    }

    protected override void Open()
    {
        ButtonParameters[] answers = IsWorn
            ?
            [
                ButtonType.Normal1.Labelled("CommonEquipmentDialogLayer-UnsetButton"),
                ButtonType.Normal2.Labelled("CommonEquipmentDialogLayer-ChangeButton"),
            ]
            : [ButtonType.Normal1.Labelled("CommonEquipmentDialogLayer-SellButton")];
        // The enum counts from 1 and the tabs from 0: Strengthen is 2 and opens tab 1.
        dialog.Open(new(buttonParameters: [new(ButtonType.Back), .. answers], startTabIndex: (int)Properties.FirstViewTabType - 1));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is TownMemberEquipmentChangeExitProperties { IsUpdated: true })
            exitProperties.IsUpdated = true;
        // Any other return ends here. After an OK in the coin dialog, the consent is kept in
        // Properties as well as in the tab, because Refresh copies it from there, and the
        // customize request is sent at once.
        if (properties is not PopCommonCoinConfirmDialogProperties { IsOk: true })
            return;
        Properties.IsCheckedCustomize = CustomizeTab.IsCheckedCustomize = true;
        CustomizeTab.SendCustomize();
    }

    void OnUpdatePlayerEquipment(IUpdatePlayerEquipmentMessage message)
    {
        var piece = message.After;
        // Judged by the state after the update: a piece that now has another wearer than the
        // dialog's is ignored.
        if (piece.player_sub_unit_id != Properties.EquipmentTargetPlayerSubUnitId)
            return;
        // A piece that was not equipped before an overwrite is the one just put on, so the dialog
        // switches to it. Otherwise only the piece already shown is followed.
        if (message.Sender is UnitEquipmentOverwriteResponse && !message.Before.IsEquipped)
            Refresh(piece, resetCustomizeTab: true);
        else if (piece.player_equipment_id == model.player_equipment_id)
        {
            // Evolution gives reset true and ignore false, customizing gives false and false, and
            // any other sender gives false and true, which leaves the customize tab out of the
            // refresh.
            Refresh(piece, message.Sender is EquipmentEvolutionResponse,
                ignoreCustomizeTab: message.Sender is not (EquipmentEvolutionResponse or EquipmentCustomizeResponse));
            equipmentDialog.showcase.Celebrate();
        }
    }

    /// <summary>
    /// Makes the piece the shown one. model is set first because ShowSlots and ShowLock read it,
    /// and the id and index go back into Properties so that these still name the shown piece after
    /// a move between slots.
    /// </summary>
    void Refresh(EquipmentEquipment piece, bool resetCustomizeTab, bool ignoreCustomizeTab = false)
    {
        (model, Properties.PlayerEquipmentId, Properties.EquippedTargetIndex) = (piece, piece.player_equipment_id, piece.equipped_index);
        var parameter = new EquipmentPanel.Parameter(piece, isShowUse: true, Properties.EquipmentTargetSubUnitId)
        {
            ResetCustomizeTab = resetCustomizeTab,
            IgnoreCustomizeTab = ignoreCustomizeTab,
        };
        // Has to come before Setup, which hands the parameter to the tabs. Nothing is assigned
        // when there is no set parameter.
        parameter.EquipmentSetParameter?.DisableDisassembleButtonColor = Properties.DisableColorDisassembleButton;
        equipmentDialog.Setup(parameter);
        // Carries the consent over to the tab, so it lasts when the player moves to another piece.
        CustomizeTab.IsCheckedCustomize = Properties.IsCheckedCustomize;
        ShowSlots();
        ShowLock();
    }

    void ShowLock()
    {
        lockButton.IsOn = model.IsLocked;
        Node.SetState("safe", model.IsLocked);
        // A lock stops taking off and exchanging, while selling follows IsSalable. The click
        // handlers test the same conditions again and explain a refusal with a toast.
        SetUsable(ButtonType.Normal1, IsWorn ? !model.IsLocked : model.IsSalable);
        SetUsable(ButtonType.Normal2, !model.IsLocked);
    }

    void ToggleLock()
    {
        ComponentLocator.Get<RepeatClickLocker>().Lock(lockButton).Until(() => !this.HasToast());
        this.Send(new EquipmentChangeLockRequest { is_lock = !model.IsLocked, player_equipment_id = model.player_equipment_id }, response =>
        {
            // ShowLock reads model and not the response, so it relies on the entity's update
            // having reached model by now.
            ShowLock();
            memberEquipments.RefreshLocks();
            this.ShowLocalizedToast(response.is_lock ? "EquipmentLockedMessage" : "EquipmentUnlockedMessage");
        });
    }

    void Sell()
    {
        if (!model.IsSalable)
        {
            this.ShowLocalizedToast("EquipmentCannotSaleMessage");
            return;
        }
        var request = new EquipmentSalePlayerEquipmentIdsRequest { player_equipment_ids = [model.player_equipment_id] };
        // The request is wrapped in a callback, so it goes out only when AskIfKeptSafe runs it.
        this.AskIfKeptSafe([model], () => this.Send(request, _ => dialog.Close()));
    }
}
