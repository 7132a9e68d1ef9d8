namespace Pellox.Town;

/// <summary>Starts the stage as the Town opens. Only its answer tells how far the player has come, which every stage lock asks.</summary>
public sealed class TownResidentProduceLayer : ViewLayer
{
    protected override void OnLayerAppearOnce() =>
        new ProduceStageStartRequest().ToTask()
            .OnResponse(_ => EntityRepository.GetOrNull<PlayerEntity>()?.PublishMessage())
            .AddToTaskQueue();
}
