/*
 * Plays moves between scenes on delivered content and watches the curtain, the tap block, the task
 * queue and the views. The overlay is created before each test and shared with the Move helper,
 * which queues a transition and waits until the queue is empty, the curtain is up and the director
 * is idle. StageLoader stands for a real stage: it pushes one view after loading and counts as
 * loaded once the director is idle.
 */
using Pellox.AppConfigurations;
using Pellox.Common;
using Pellox.Development;
using Pellox.SceneLoaders;
using Thandry.Services.Assets;

namespace Korvane.Tests;

public sealed class SceneRoadTests : DeliveredContentTest
{
    readonly CommonOverlayObjects overlay;

    public SceneRoadTests() => overlay = CommonOverlayObjects.Create();

    [Fact]
    public void CurtainHidesEveryChangeOfScene()
    {
        List<string> arrivals = [];
        // Notes for each scene loaded in Single mode whether the curtain was down at that very
        // moment. Additive loads are skipped.
        Scenes.SceneLoaded += (scene, mode) => arrivals.AddRange(mode == SceneMode.Single ? [$"{scene} {overlay.IsFalled}"] : []);
        Move(new StageLoader("Title"));
        Move(new StageLoader("Town"));
        Assert.Equal((FadeState.None, false), (overlay.CurrentState, IsBlocked));
        // Each move passes through the Loading scene, so two moves give four arrivals, all behind
        // the curtain.
        Assert.Equal(["Loading True", "Title True", "Loading True", "Town True"], arrivals);
    }

    [Fact]
    public void MoveWaitsNeitherForTasksBehindItNorForALayerThatArrivesMeanwhile()
    {
        new SceneTransitionTask(new StageLoader("Town")).AddToTaskQueue();
        // This task can only run after the move. A move that waited for the queue to empty would
        // wait for it forever.
        new SentinelTask(() => { }).AddToTaskQueue(TaskAttributes.Important);
        // A few frames let the move get under way, so that the push below falls into the middle of
        // it.
        Headless.Step(3);
        Director.Push("CommonScreenTransition");
        RunUntil(() => !Queue.HasTasks());
        Assert.Equal("Town", Scenes.Active.Name);
    }

    [Fact]
    public void MoveWhoseSceneCannotBeFetchedFailsAndCanBeRetried()
    {
        // The index is fetched before the faults begin, so what fails afterwards is the scene
        // itself.
        Finish(Indexer.Ready());
        Services.Faults.Add("*=404");
        new SceneTransitionTask(new StageLoader("Town")).AddToTaskQueue();
        RunUntil(Queue.HasFailureTask, seconds: 300);
        Assert.NotEmpty(TakeErrors());

        Services.Faults.Clear();
        // Runs the failed task again; no new one is queued, so the move itself has to be
        // repeatable.
        Queue.Retry();
        RunUntil(() => overlay.CurrentState == FadeState.None);
        Assert.Equal("Town", Scenes.Active.Name);
    }

    [Fact]
    public void NoticeOpensOverAPictureOfTheScreenAndAClickBesideItLeadsBack()
    {
        Move(new StageLoader("Town"));
        // Neither view exists, so each push reports one error and leaves a notice in its place.
        Director.Push("Nowhere");
        Director.Push("Elsewhere");
        Assert.Equal(2, TakeErrors().Count);
        Settle();
        Assert.NotNull(((View)Director.TopView!).Layers[0].Node.GetBelow<ScreenTransition>()!.CapturedImage!.Texture);

        var taps = 0;
        Broker.Default.Subscribe<BackgroundButtonMessage>(_ => taps++);
        // The point lies beside the notice. One click closes only the upper notice, which leaves
        // /Nowhere.
        PointerScript.Click(new Vector2(-600, 0));
        Headless.Run(1);
        Assert.Equal((1, "/Nowhere"), (taps, Director.Url));
        Assert.Single(Scenes.FindAll<ScreenTransition>());
    }

    [Fact]
    public void RequestThatEndsDoesNotLiftTheCurtainsBlock()
    {
        overlay.Falling();
        // The curtain already blocks taps when a request adds and removes its own block. Releasing
        // that one must not release the curtain's.
        overlay.SetTapBlock(true);
        overlay.SetTapBlock(false);
        Assert.True(IsBlocked);
    }

    [Fact]
    public void ARiseAskedForDuringTheFallIsNotLost()
    {
        overlay.Falling();
        // Comes before a single frame has passed, so the fall is still running. The rise has to be
        // remembered and carried out later.
        overlay.ManualRising();
        RunUntil(() => overlay.CurrentState == FadeState.None && !IsBlocked);
        // The remembered rise must be used up by now; otherwise it would lift this second curtain
        // as well.
        overlay.Falling();
        Headless.Run(2);
        Assert.True(overlay.IsFalled);
    }

    [Fact]
    public void DevelopmentOverlayShowsTheStackOnRequest()
    {
        Deployment.IsDevelopment = true;
        var tools = DebugBook.Create();
        Move(new StageLoader("Town"));
        Assert.False(tools.goPage.ActiveSelf);
        PointerScript.Press(Key.F3);
        Assert.Contains("CommonScreenTransition (resident): Active", tools.text.Value);
    }

    void Move(BaseLoader loader)
    {
        new SceneTransitionTask(loader).AddToTaskQueue();
        RunUntil(() => !Queue.HasTasks() && overlay.CurrentState == FadeState.None);
        Settle();
    }

    /// <summary>
    /// Waits for the director and the tap block, then steps two more frames so that late effects of
    /// the last change are in place before a test looks.
    /// </summary>
    static void Settle()
    {
        RunUntil(() => Director.IsIdle && !IsBlocked);
        Headless.Step(2);
    }

    sealed class StageLoader(string scene) : BaseLoader
    {
        public override string SceneName => scene;

        protected override void OnPostloadStartImpl() => ViewDirector.Current.Push("CommonScreenTransition");

        /// <summary>
        /// The move counts as finished only when the pushed view stands, so the curtain does not
        /// rise over a half-built screen.
        /// </summary>
        protected override bool HasPostloadedImpl() => ViewDirector.Current.IsIdle;
    }
}
