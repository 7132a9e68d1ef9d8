/*
 * Looks up the current stage of the stored production by its id and shows its name, again after
 * each message that may have changed it.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>Names the scene that is playing on the red door.</summary>
public sealed class StageDoor : MenuComponent
{
    public Text sceneText = null!;

    protected override void OnCreated()
    {
        On<UpdateProduceStageMessage>(ShowScene);
        On<UpdateProduceEntityMessage>(ShowScene);
        On<UpdateHomeEntity>(ShowScene);
        ShowScene();
    }

    void ShowScene()
    {
        // Without a stored production the id is 0. An id that has no row gives an empty text, and
        // SetOrHide gets that instead of a name.
        var stageId = EntityRepository.GetOrNull<ProduceEntity>()?.CurrentStageId ?? 0;
        sceneText.SetOrHide(MasterDataManager.Current.ProduceStage.FirstOrDefault(stageId)?.Name ?? "");
    }
}
