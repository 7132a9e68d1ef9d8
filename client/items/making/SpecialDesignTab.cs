/*
 * Lets the player set a count for each row of a catalogue and orders them all in one request. The
 * counts live in the row models, and the slider writes to them as it moves, so costs and warnings
 * are worked out for the order as it would be. Meanwhile editing keeps the row and its earlier
 * count, so that cancelling can put it back. model is null until the catalogue has come, and the
 * base class keeps Show, Warnings and Make from running before that.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Inventory;

/// <summary>Made to Order: any number of any prop from the maker's catalogue, for Offcuts and Gold Leaf.</summary>
public sealed class SpecialDesignTab : DesignTabBase
{
    public InfiniteGridScroll gridScroll = null!;
    public Price needRemakePoint = null!;
    public Price needLegendPoint = null!;

    /// <summary>Holds the slider's panel, and keeps clicks and keys from the sheet behind it.</summary>
    public Node sliderRoot = null!;

    /// <summary>Everything beside the panel.</summary>
    public CommonPushButton miniDialogCloseButton = null!;

    public CommonMiniDialogSlider sliderMiniDialog = null!;
    public Text sliderTitleText = null!;

    SpecialDesignTabModel? model;
    (SpecialDesignItemModel Row, int CountBefore)? editing;

    protected override bool HasOffer => model is not null;

    protected override void OnCreated()
    {
        base.OnCreated();
        gridScroll.Fill<SpecialDesignItem>(cell => cell.Setup(model!.Models[cell.Index], OpenSlider));
        sliderMiniDialog.OkButton.OnClickUp.AddListener(AcceptCount);
        sliderMiniDialog.CloseButton?.OnClickUp.AddListener(CancelCount);
        // A click beside the panel cancels, just as the close button does where the slider has
        // one.
        miniDialogCloseButton.OnClickUp.AddListener(CancelCount);
    }

    protected override void RequestOffer(Action onGivenUp) => this.Send(new EquipmentSpecialDesignRequest(), response =>
    {
        // model comes first because Refresh shows the offer only when HasOffer is true. The grid
        // gets its row count after that, when its rows can be read.
        model = new(response.special_equipments);
        Refresh();
        gridScroll.Setup(model.Models.Count);
    }, onGivenUp: onGivenUp);

    protected override void Show()
    {
        needRemakePoint.SetupCost(model!.NeedRemakePoint, ItemType.remake_point);
        needLegendPoint.SetupCost(model.NeedLegendPoint, ItemType.legend_point);
        // The panel's visibility follows editing alone, so opening and closing the slider means
        // setting that field and calling Refresh.
        sliderRoot.SetActive(editing is not null);
        gridScroll.Refresh();
    }

    protected override IEnumerable<string> Warnings() => model!.Warnings();

    protected override void Make() =>
        this.Send(new EquipmentSpecialDesignMakeRequest { special_equipments = model!.ToRequestParameter() }, response =>
        {
            // Emptied before Refresh, so that the costs and cells are redrawn without the order
            // just made.
            model.ResetAmount();
            Refresh();
            SeType.CompositeEquipmentSet.Play();
            ViewDirector.Current.Push("CommonGetRewardDialog",
                new CommonGetRewardDialogProperties { Contents = [.. response.inserted_equipments.ToCommonItemListContent()] });
        });

    void OpenSlider(SpecialDesignItemModel row)
    {
        // Holds the count from before the slider moves; CancelCount depends on it.
        editing = (row, row.CreateCount);
        Refresh();
        sliderTitleText.Set(row.Equipment.EquipmentData?.Name);
        // The lower end is 0, so a row can be taken out of the order again. For a row with none
        // ordered the last two numbers are 1 and 0, and for a row with 3 they are 3 and 3.
        sliderMiniDialog.Setup(0, model!.UpperBoundOf(row), Math.Max(row.CreateCount, 1), row.CreateCount, count =>
        {
            // Written at once and not on OK, because Refresh and Executable judge the whole order
            // with this count in it.
            row.CreateCount = count;
            Refresh();
            // A count of 0 stays acceptable while Executable is false, or a row could not be
            // cleared when something stands in the way of making.
            sliderMiniDialog.SetColorOkButton(count == 0 || Executable);
        });
    }

    void AcceptCount()
    {
        // The same rule as for the button's colour; keep the two alike. If editing is null, the
        // comparison with 0 is false and Executable alone decides.
        if (editing?.Row.CreateCount == 0 || Executable)
            CloseSlider();
        else
            ShowWarnings();
    }

    void CancelCount()
    {
        // The pattern matches only when editing has a value, so a cancel with no row being edited
        // changes no count.
        if (editing is var (row, countBefore))
            row.CreateCount = countBefore;
        CloseSlider();
    }

    void CloseSlider()
    {
        editing = null;
        Refresh();
    }
}

/// <summary>A row of the catalogue. It is on while some are ordered.</summary>
public sealed class SpecialDesignItem : InfiniteGridCell
{
    public LeveledEquipmentThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text valuesText = null!;
    public Text statusText = null!;
    public CommonPushButton changeAmountButton = null!;

    SpecialDesignItemModel model = null!;
    Action<SpecialDesignItemModel>? onChangeAmount;

    public void Setup(SpecialDesignItemModel row, Action<SpecialDesignItemModel> onChangeAmount)
    {
        (model, this.onChangeAmount) = (row, onChangeAmount);
        var piece = row.Equipment;
        thumbnail.Set(piece);
        nameText.Set(piece.EquipmentData?.Name);
        // A weapon is described by the name of attack, any other type by the name of its own basic
        // status.
        var (format, raised) = piece.EquipmentType == EquipmentType.weapon
            ? ("room.order.range", UnitParameterType.attack.ToName())
            : ("room.order.value", piece.BasicStatusParameterName(isMin: false));
        // Both formats receive the same four arguments in this order: category, status name,
        // minimum, maximum. Their texts have to number the placeholders to match.
        valuesText.Value = LocalizationText.Format(format, piece.CategoryName, raised, piece.status_min, piece.status_max);
        statusText.Format(piece.LegendUnitParameterLabel, piece.LegendUnitParameterValueInPercentage);
        changeAmountButton.Text?.Set(row.CreateCount);
        changeAmountButton.IsOn = row.CreateCount > 0;
    }

    /// <summary>
    /// Added once per cell, while Setup can give the cell another row later. The handler reads both
    /// fields at the click, so it acts on the row set last.
    /// </summary>
    protected override void OnCreated() => changeAmountButton.OnClickUp.AddListener(() => onChangeAmount?.Invoke(model));
}
