/*
 * Runs several `SkeletonViewer` panels together with one shared `BattleSkillChecker`. A viewer
 * asks for the battle stage by publishing a `ClickBattleSkillCheckMessage`, and the subscription
 * made here hands its path to the checker.
 */
namespace Pellox.Development;

/// <summary>Two figures side by side.</summary>
public sealed class TestSkeletonViewLayer : TestScreen
{
    [Below] public List<SkeletonViewer> viewers = [];
    public List<Node> hideObjects = [];
    public BattleSkillChecker battleSkillChecker = null!;

    public void PlayAll() => viewers.ForEach(viewer => viewer.PlayAnimation());

    public void ToggleSecondViewer() => viewers[^1].Node.SetActive(!viewers[^1].Node.ActiveSelf);

    public void ToggleControls() => hideObjects.ForEach(controls => controls.SetActive(!controls.ActiveSelf));

    protected override void OnLayerAppearOnce()
    {
        viewers.ForEach(viewer => viewer.InitializeViewer());
        // Bound to this layer, as the process-wide broker outlives it.
        Broker.Default.Receive<ClickBattleSkillCheckMessage>().Subscribe(check => battleSkillChecker.Setup(check.Path)).AddTo(this);
    }
}
