/*
 * Shows a scrolling grid of equipment pieces and keeps the chosen one. Setup stores the list and
 * callbacks and sizes the grid, whose cells are then filled by index through the function given in
 * OnCreated. A click travels from the cell through TownBroker as a message, and the selector above
 * that cell selects the piece, then tells its owner.
 */
using Korvane.Common.Messages;

namespace Korvane.Common.Equipment;

/// <summary>A grid of pieces of which one is chosen.</summary>
public sealed class EquipmentSelector : Component
{
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyRoot = null!;

    IReadOnlyList<EquipmentEquipment> models = [];
    Action<EquipmentChangeCell>? onCellUpdate;
    Action<EquipmentEquipment>? onCellClick;

    public EquipmentEquipment? SelectedModel { get; set; }

    /// <summary>Without any piece it shows that it is empty.</summary>
    public void Setup(
        IReadOnlyList<EquipmentEquipment> models, Action<EquipmentChangeCell>? onCellUpdate = null,
        Action<EquipmentEquipment>? onCellClick = null)
    {
        (this.models, this.onCellUpdate, this.onCellClick) = (models, onCellUpdate, onCellClick);
        emptyRoot.SetActive(models.Count == 0);
        gridScroll.Node.SetActive(models.Count > 0);
        // Last, because filling a cell reads models by index. SelectedModel is not reset, so a
        // choice outlives a new list.
        gridScroll.Setup(models.Count);
    }

    public void ShowEmpty() => Setup([]);

    public void Select(EquipmentEquipment? piece)
    {
        // Set before the refresh, so that cells filled by it compare with the new piece.
        SelectedModel = piece;
        gridScroll.Refresh();
    }

    protected override void OnCreated()
    {
        gridScroll.Fill<EquipmentChangeCell>(cell =>
        {
            cell.OnUpdate(models[cell.Index], isSelected: models[cell.Index] == SelectedModel);
            onCellUpdate?.Invoke(cell);
        });
        // The broker carries the clicks of other grids too; without this filter, two open
        // selectors would answer each other's cells.
        TownBroker.Current.Receive<EquipmentSelectorCellClickMessage>().Where(message => message.Cell.Node.IsAtOrBelow(Node))
            .Subscribe(message =>
            {
                Select(message.Model);
                onCellClick?.Invoke(message.Model);
            }).AddTo(this);
    }
}

public sealed class EquipmentChangeCell : InfiniteGridCell
{
    public LeveledEquipmentThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Node? selectFrame;

    EquipmentEquipment model = null!;

    public bool IsInteractable { get => button.IsInteractable; set => button.IsInteractable = value; }

    public void OnUpdate(EquipmentEquipment piece, bool isSelected)
    {
        thumbnail.Set(model = piece);
        selectFrame?.SetActive(isSelected);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new EquipmentSelectorCellClickMessage(this, model)));
}
