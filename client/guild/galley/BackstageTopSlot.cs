/*
 * Draws one seat with its guest, parameter and gain balloon. Setup keeps the slot, the optional
 * gain and whether a guest was found, then ends with Refresh, which redraws just the balloon from
 * those fields and so can also be called on its own as the rates change. The two Choose methods
 * open nothing themselves: they publish the seat's index on the Town's broker.
 */
namespace Pellox.Town.Backstage;

/// <summary>One seat at the table. It holds the states locked, filled and full.</summary>
public sealed class BackstageTopSlot : Component
{
    public BackstageSeatFace seat = null!;
    public CommonUnitSkeleton? figure;
    public Text nameText = null!;
    public Text parameterTypeText = null!;
    public Text parameterValueText = null!;
    public Text? lockText;
    public Text balloonText = null!;
    public Node balloon = null!;

    /// <summary>
    /// Starts as an empty slot so that Refresh has something to read before the first Setup with a
    /// slot.
    /// </summary>
    BackstageSlot slot = new();
    BackstageUpdatedSubUnit? gain;
    bool isAssigned;

    /// <param name="gain">Is shown in place of the hourly gain.</param>
    public void Setup(BackstageSlot? slot, BackstageUpdatedSubUnit? gain = null)
    {
        Node.SetActive(slot is not null);
        if (slot is null)
            return;
        // The guest is also null when the sub-unit can't be found, so isAssigned can be false
        // although slot.IsAssigned is true.
        var guest = seat.Setup(slot);
        (this.slot, this.gain, isAssigned) = (slot, gain, guest is not null);
        Node.SetState(States.Locked, !slot.is_open);
        Node.SetState("filled", isAssigned);
        Node.SetState("full", isAssigned && slot.IsMax);
        var tree = MasterDataManager.Current.FlowerStand.FirstOrDefaultWithErrorLog(slot.opened_flower_stand_id);
        lockText?.Format(tree?.Name, slot.opened_flower_stand_level);
        nameText.Value = guest?.character.SubUnit?.Character?.Name
            ?? LocalizationText.Get(slot.is_open ? "galley.seat.free" : "galley.seat.shut");
        if (guest is not null)
        {
            figure?.Setup(guest.character.unit_id);
            parameterTypeText.SetLocalizationKey($"unit_parameter_{slot.ParameterType}");
            parameterValueText.Format(slot.ParameterValue, slot.max_parameter_value);
        }
        Refresh();
    }

    public void Refresh()
    {
        var galley = BackstageUtility.Galley;
        var perHour = slot.ParameterPerHour(galley.FlowerStandStatusUpRate, galley.GetStatusUpRate());
        // A gain passed to Setup shows the balloon even if the hourly gain is 0.
        balloon.SetActive(isAssigned && (gain is not null || perHour > 0));
        balloonText.Value = gain is null
            ? LocalizationText.Format("galley.per_hour", perHour)
            : LocalizationText.Format("galley.gain", gain.upped_parameter_value);
    }

    public void ChooseUnit()
    {
        // A shut seat ignores the tap. An id of 0 stands for a seat without a guest.
        if (slot.is_open)
            TownBroker.Current.Publish(new BackstageSlotUnitMessage(slot.slot_index, isAssigned ? slot.sub_unit_id : 0));
    }

    public void ChooseParameter() => TownBroker.Current.Publish(new BackstageSlotParameterMessage(slot.slot_index, slot.ParameterType));
}
