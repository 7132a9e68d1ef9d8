/*
 * Shows one stage's facts, expected earnings level, NPCs and two strips of drops, in a dialog
 * filled once when it first appears.
 */
namespace Korvane.Town.Produce;

public sealed class TownProduceStageDetailDialogLayer : ViewLayer<TownProduceStageDetailDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public StageFacts facts = null!;
    public Text exportHimeExpectationText = null!;
    public NpcList npcList = null!;
    public DropItemStrip bossDrops = null!;
    public DropItemStrip normalDrops = null!;

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog);
        // An unknown stage id is logged and leaves the dialog open but unfilled.
        if (MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(Properties.StageId) is not { } stage)
            return;
        facts.Setup(stage);
        exportHimeExpectationText.Set(EntityRepository.Get<ProduceEntity>().GetEarnExpectationLevel(stage.Id));
        npcList.Setup(stage.LoadNpcDeckId);
        // The equipment thumbnail goes to a strip if that strip's own reward flag is set,
        // otherwise null.
        bossDrops.Setup(stage.DropItems, stage.IsClearRewardEquipment ? stage.EquipmentThumbnailSettingData : null);
        normalDrops.Setup(stage.NormalDropItems, stage.IsNormalClearRewardEquipment ? stage.EquipmentThumbnailSettingData : null);
    }
}
