/*
 * Opens a dialog and fills its list from the NPC deck id given in the properties.
 */
namespace Korvane.Town.Produce;

public sealed class TownProduceNpcListDialogLayer : ViewLayer<TownProduceNpcListDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public NpcList npcList = null!;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        npcList.Setup(Properties.NpcDeckId);
    }
}
