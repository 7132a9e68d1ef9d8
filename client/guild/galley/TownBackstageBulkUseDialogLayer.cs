/*
 * Chooses the suppers once, when the layer first appears, and uses that same choice for the
 * request, the widgets and the gauge preview. The request goes out when the player agrees, and the
 * dialog closes after the reply.
 */
namespace Pellox.Town.Backstage;

/// <summary>Fills the pot as far as it goes without spilling.</summary>
public sealed class TownBackstageBulkUseDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public BackstageFoodGauge gauge = null!;
    [Prototype] public BackstageManagementBoxLunch boxLunch = null!;

    protected override void OnLayerAppearOnce()
    {
        var (chosen, widgets) = (BackstageUtility.FillThePot(), new ComponentPool(boxLunch));
        ItemEntity[] items = [.. chosen.Select(choice =>
            new ItemEntity { type = (int)ItemType.consumable_item, id = choice.Lunch.ConsumableItemId, quantity = choice.Count })];
        dialog.OnAnswer(ButtonType.Normal1, () => this.Send(new BackstageBoxLunchBulkUseRequest { box_lunch_list = items }, _ =>
        {
            SeType.BackstagePresent.Play();
            dialog.Close();
        }));
        this.OpenUntilClosed(dialog);
        // Fill also names suppers of which none fit; they get no widget.
        foreach (var (lunch, count) in chosen.Where(choice => choice.Count > 0))
            widgets.Get<BackstageManagementBoxLunch>().SetupForBulkUse(lunch, count);
        // Two suppers of 100 and three of 30 preview 290 points.
        gauge.Preview(chosen.Sum(choice => choice.Count * choice.Lunch.RecoveryGaugePoint));
    }
}
