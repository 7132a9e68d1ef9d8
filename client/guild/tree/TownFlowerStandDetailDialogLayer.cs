/*
 * Lists each level of one tree from the master data with its effects, built once on first
 * appearance.
 */
namespace Korvane.Town.FlowerStand;

/// <summary>Every level of one tree, and what it brings.</summary>
public sealed class TownFlowerStandDetailDialogLayer : ViewLayer<TownFlowerStandDetailDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public FlowerStandCell thumbnail = null!;
    [Prototype] public FlowerStandEffectChartCell chartCell = null!;

    protected override void OnLayerAppearOnce()
    {
        var (tables, id, rows) = (MasterDataManager.Current, Properties.Id, new ComponentPool(chartCell));
        this.OpenUntilClosed(dialog);
        dialog.SetTitle(
            LocalizationText.Format("TownFlowerStandDetailDialogLayer-01", tables.FlowerStand.FirstOrDefaultWithErrorLog(id)?.Name));
        thumbnail.Setup(id, isEnhanced: false);
        // Reached is judged by the level handed over on opening: with 3, rows 1 to 3 are on.
        // Asking for effects from level to level keeps each row to its own.
        foreach (var level in tables.FlowerStandLevel.AllWith(row => row.FlowerStandId, id).Select(row => row.Level))
            rows.Get<FlowerStandEffectChartCell>().Setup(level, Properties.Level >= level, UnlockEffects.Of(id, level, level).ToLines());
    }
}
