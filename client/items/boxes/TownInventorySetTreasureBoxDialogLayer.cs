/*
 * Lets the player pick one of a box's possible contents and open a number of boxes for it. Prepare
 * loads the choices into the grid, and a click on a cell comes back through Choose, which stores
 * the row and calls Refresh. Refresh then sets the amount's limit, the open button and the marks
 * in the grid from that one field. Opening sends the chosen row's id with the amount and shows
 * what the answer contains.
 */
namespace Korvane.Town.Inventory;

/// <summary>A box whose contents the player chooses. The count stays at one until they have.</summary>
public sealed class TownInventorySetTreasureBoxDialogLayer : TreasureBoxLayer<TownInventorySetTreasureBoxDialogProperties>
{
    public InfiniteGridScroll gridScroll = null!;
    public Text getCountText = null!;

    TreasureBoxSelectData? choice;

    protected override bool Prepare()
    {
        var choices = Tables.TreasureBoxSelect.AllWith(row => row.BoxItemId, BoxId);
        // Whether a cell is marked is worked out at each fill, so refreshing the grid after a new
        // choice moves the mark.
        gridScroll.Fill<SetTreasureBoxCell>(cell => cell.Setup(choices[cell.Index], choices[cell.Index] == choice, Choose));
        gridScroll.Setup(choices.Length);
        return true;
    }

    protected override void Refresh()
    {
        summary.Setup(ItemType.consumable_item, BoxId);
        // The limit depends on the choice, so the amount is set up anew at each refresh: with 5
        // boxes to open it is 1 before a choice and 5 after.
        amount.Setup(choice is null ? 1 : OpenMax, 1, ShowCount);
        SetUsable(ButtonType.Normal1, choice is not null && OpenMax > 0);
        gridScroll.Refresh();
    }

    protected override void ShowCount(int count)
    {
        base.ShowCount(count);
        // The cast makes the product a long: 50,000 times 50,000 is 2,500,000,000, more than an
        // int can hold.
        getCountText.Value = choice is null
            ? LocalizationText.Get("TownInventorySetTreasureBoxDialogLayer-NotSelectedToast")
            : LocalizationText.Format("boxes.you_get", choice.ItemType.ToName(choice.ItemId), (long)choice.Quantity * count);
    }

    protected override void OnClickOpen()
    {
        // Having nothing to open is checked before the missing choice, so a player without boxes
        // is not asked to choose first.
        if (OpenMax == 0)
            TellMissing(BoxId);
        else if (choice is null)
            this.ShowLocalizedToast("TownInventorySetTreasureBoxDialogLayer-NotSelectedToast");
        else
        {
            this.Send(new ItemOpenSelectBoxRequest { box_item_id = BoxId, quantity = amount.Value, select_item_id = choice.Id },
                response => ShowContents(response.updated_items, response.converted_items));
        }
    }

    void Choose(TreasureBoxSelectData row)
    {
        // Clicking the row already chosen changes nothing, so the amount the player has set is
        // kept.
        if (row == choice)
            return;
        choice = row;
        Refresh();
    }
}

/// <summary>One choice, with how many the player has and, for stubs and parts, how many it takes.</summary>
public sealed class SetTreasureBoxCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public CommonItemTypeThumbnail itemThumbnail = null!;
    public Text nameText = null!;
    public Text bodyRightText = null!;
    public Text bottomText = null!;

    /// <summary>
    /// Replaced at each Setup, while the button's listener is added once in OnCreated. A cell used
    /// again for another row therefore calls only the newest action.
    /// </summary>
    Action? onClick;

    public void Setup(TreasureBoxSelectData row, bool isOn, Action<TreasureBoxSelectData> onChoose)
    {
        onClick = () => onChoose(row);
        button.IsOn = isOn;
        itemThumbnail.Setup(row.ItemType, row.ItemId, row.Quantity);
        nameText.Format(row.ItemType.ToName(row.ItemId), row.Quantity);
        bodyRightText.Set(row.ItemType.ToPossession(row.ItemId));
        bottomText.SetOrHide(NoteOf(row));
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onClick?.Invoke());

    /// <summary>
    /// Null hides the line. That is the result for other item types, and also when the master row
    /// or the first avatar is not found, because the guard then fails and the default arm is taken.
    /// </summary>
    static string? NoteOf(TreasureBoxSelectData row)
    {
        var tables = MasterDataManager.Current;
        return row.ItemType switch
        {
            ItemType.sub_unit_fragment when tables.SubUnit.FirstOrDefaultWithErrorLog(row.ItemId)?.FirstAvatar is { } avatar =>
                LocalizationText.Format("TownInventorySetTreasureBoxDialogLayer-OtherFragmentDetail", avatar.RequiredFragment),
            ItemType.equipment_fragment when tables.EquipmentFragment.FirstOrDefaultWithErrorLog(row.ItemId) is { } fragment =>
                LocalizationText.Format("SetTreasureBoxCell-EquipmentFragmentRightText", fragment.NecessaryNumber,
                    tables.EquipmentLevel.FirstWith(level => level.EquipmentId, fragment.DestinationEquipmentId)?.EquipmentLevel),
            _ => null,
        };
    }
}
