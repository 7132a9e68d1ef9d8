/*
 * Opens the dialog, then pairs updated units with seats by their position in the two lists, not by
 * slot index.
 */
using static Pellox.Town.Backstage.BackstageUtility;

namespace Pellox.Town.Backstage;

/// <summary>What the guests have gained since the player last looked.</summary>
public sealed class TownBackstageStatusUpDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public List<BackstageTopSlot> slots = [];

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        foreach (var (index, slot) in slots.Index())
        {
            // With fewer gains than seats the rest are null, and Setup hides those seats.
            var gain = Galley.UpdatedUnits.ElementAtOrDefault(index);
            slot.Setup(gain is null ? null : Galley.GetSlot(gain.sub_unit_id), gain);
        }
        SeType.BackstageStatusUp.Play();
    }
}
