namespace Korvane.Town.Produce;

/// <summary>The stage's place on the stack. It draws nothing: the resident view shows while this is there, and gets its answers.</summary>
public sealed class TownProduceLayer : ViewLayer
{
    public const string ViewName = "TownProduce";

    protected override void OnLayerAppear() => Broker.Default.Publish(new ShowResidentProduceView());

    protected override void OnLayerExit() => Broker.Default.Publish(new HideResidentProduceView());

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties) =>
        Broker.Default.Publish(new ResumeResidentProduceView(viewName, properties));
}
