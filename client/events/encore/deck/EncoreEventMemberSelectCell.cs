/*
 * Shows one unit of the member list and turns a click or a hold into a message on the Town's
 * broker. The listening screen gets the unit and needs no reference to the cell.
 */
using SortType = Korvane.Town.Live.GameEvent.EncoreEventMemberSortFilterManager.SortType;

namespace Korvane.Town.Live.GameEvent;

// On the Town's broker.
public readonly record struct EncoreEventMemberSelectCellMessage(GameEventEncoreEventUnit Unit);

public readonly record struct EncoreEventMemberHeldSelectCellMessage(GameEventEncoreEventUnit Unit);

/// <summary>Somebody in the list. In the state "labelled" a word stands in place of the gauges.</summary>
public sealed class EncoreEventMemberSelectCell : InfiniteGridCell
{
    public EncoreEventMemberFace member = null!;
    public CommonHoldButton button = null!;
    public Text labelText = null!;

    GameEventEncoreEventUnit unit = null!;

    public void Setup(GameEventEncoreEventUnit unit, SortType sortType)
    {
        this.unit = unit;
        member.Setup(unit);
        button.Button.IsInteractable = !unit.IsDead;
        // Sorted by Hp or Sp, the gauges already show the key. TotalPower puts the number in their
        // place, every other sort the avatar's name.
        Node.SetState("labelled", sortType is not (SortType.Hp or SortType.Sp));
        labelText.Value = sortType == SortType.TotalPower
            ? LocalizationText.Format("format_separator", unit.total_battle_point)
            : unit.Avatar?.Name ?? "";
    }

    protected override void OnCreated()
    {
        // Attached once; the field is read at the moment of the click, so the message carries
        // whoever Setup put here last.
        button.OnClicked.AddListener(() => TownBroker.Current.Publish(new EncoreEventMemberSelectCellMessage(unit)));
        button.OnHoldOnce.AddListener(() => TownBroker.Current.Publish(new EncoreEventMemberHeldSelectCellMessage(unit)));
    }
}
