/*
 * Previews what a piece yields when it is taken apart, and then sends the request. Prepare fills
 * the slots from a PaybackResourcesModel and returns false if the piece is not owned or no item
 * would come back. The server's answer is stored in response, which Leave reads to choose between
 * an ordinary leave and a jump back past the dialog of the lost piece.
 */
namespace Korvane.Common.Equipment;

/// <summary>Shows what a piece of a set would give back, and takes it apart.</summary>
public sealed class CommonEquipmentDialogDismantleLayer : ItemSheetLayer<CommonEquipmentDismandtleDialogProperties>
{
    public LeveledEquipmentThumbnail thumbnail = null!;
    public Text commentText = null!;
    public List<CommonItemTypeThumbnail> itemThumbnails = [];
    public Node totalGetMoneyRoot = null!;
    public Text totalGetMoney = null!;

    EquipmentFragmentPaybackResponse? response;

    protected override WalletItem[] Wallet => [new(ItemType.money)];

    protected override bool Prepare()
    {
        if (Owned.Get(Properties.PlayerEquipmentId) is not { } piece || new PaybackResourcesModel(piece) is not { Items: [_, ..] } payback)
            return false;
        thumbnail.Set(piece);
        commentText.Set(piece.EquipmentData?.Name);
        foreach (var (index, slot) in itemThumbnails.Index())
            slot.Node.SetActive(index < payback.Items.Length);
        // Zip ends at the shorter side, so with 2 items and 5 slots the 3 hidden slots are not set
        // up.
        foreach (var (slot, item) in itemThumbnails.Zip(payback.Items))
            slot.Setup(item.ItemType, item.ItemId, item.Quantity);
        totalGetMoneyRoot.SetActive(payback.Money > 0);
        totalGetMoney.Set(payback.Money);

        var request = new EquipmentFragmentPaybackRequest { player_equipment_id = piece.player_equipment_id };
        dialog.OnAnswer(ButtonType.Normal1, () => this.AskIfKeptSafe([piece], () => this.Send(request, answer =>
        {
            // This must be set before the dialog closes, or Leave would take it for a cancelled
            // sheet.
            response = answer;
            dialog.Close();
        })));
        return true;
    }

    // The piece is gone, and so its dialog goes too.
    protected override void Leave()
    {
        if (response is null)
        {
            base.Leave();
            return;
        }
        // If the inventory is not there to return to, the piece's own dialog is popped as well, as
        // includes asks.
        if (!ViewDirector.PopTo("TownInventory"))
            ViewDirector.PopTo("CommonEquipmentDialog", includes: true);
        ItemDialogUtility.StartGetFlow(
            response.updated_items, "CommonGetRewardDialogLayer-Default-Title", "CommonGetRewardDialogLayer-Default-Header");
    }
}
