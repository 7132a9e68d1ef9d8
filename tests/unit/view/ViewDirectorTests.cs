/*
 * Drives the view director through links, pushes, pops and failures and checks its Url, the
 * recorded events and the nodes on screen. Open and Settle bring the stack to rest between steps.
 * The tables Extras, Held and Unbuilt shape how a layer behaves: they add content or faults to it,
 * delay or fail its arrival, or make it missing. Tests set them before the push they are meant
 * for.
 */
namespace Korvane.Tests;

public sealed class ViewDirectorTests : ViewTest
{
    /// <summary>
    /// Views that match the stack from the bottom stay without loading. Values are compared as
    /// typed, so tab=02 equals tab=2, while tab=3 needs a new load. The plus sign puts the view on
    /// top of the present stack. Of two new views only the upper one is loaded, hence 1 for
    /// /TownMember/TownArchive.
    /// </summary>
    [Theory]
    [InlineData("/TownHome", "/TownHome", 0)]
    [InlineData("//TownHome///TownShopTop@tab=02/", "/TownHome/TownShopTop@tab=2", 0)]
    [InlineData("/TownHome/TownShopTop@tab=3", "/TownHome/TownShopTop@tab=3", 1)]
    [InlineData("/TownHome/TownMember@+id=5", "/TownHome/TownShopTop@tab=2/TownMember@id=5", 1)]
    [InlineData("/TownMember/TownArchive", "/TownMember/TownArchive", 1)]
    [InlineData("/", "/", 0)]
    public void LinkKeepsWhatItSharesWithTheStack(string link, string expected, int loads)
    {
        Open("TownHome", "TownShopTop@tab=2");
        Director.Go(link);
        Settle();
        Assert.Equal((expected, loads), (Director.Url, Heard.Count(line => line.StartsWith("ViewLoadStart"))));
    }

    [Fact]
    public void BadLinkIsIgnoredAndLaterPushesWork()
    {
        Open("TownHome");
        // Both links carry a key without a value. Each is dropped whole with one error, so not
        // even TownMember from the first is opened.
        Director.Go("/TownMember/TownShopTop@tab");
        Director.Push("TownShopTop@a=1&b");
        Assert.Equal(2, TakeErrors().Count);
        Open("TownMember");
        Assert.Equal("/TownHome/TownMember", Director.Url);
    }

    [Fact]
    public void PopCancelsAPushOfTheSameTransaction()
    {
        Open("TownHome");
        // Between Begin and Commit the push and the pop cancel out. Only Home's transition is
        // heard, and TownMember is never loaded.
        Director.Begin();
        Director.Push("TownMember");
        Director.Pop();
        Director.Commit();
        AssertHeard("TransitionEnter Home, TransitionExit Home");
    }

    [Fact]
    public void CommitsRunInOrderAndWaitForAnimationsButNotForEndlessOnes()
    {
        Extras["TownHomeLayer"] = layer =>
        {
            // The one-second fade holds back the next commit, so after 0.9 seconds only TownHome
            // is in the Url. The endless turn must not be waited for, or the later pushes would
            // never come.
            layer.Node.Add(new Tween { Id = BaseView.EnterAnimationTag, FromAlpha = 0, Seconds = 1 });
            layer.Node.Add(new Tween { Id = BaseView.EnterAnimationTag, ToTurn = 5, Endless = true });
        };
        Director.Push("TownHome");
        Director.Push("TownMember");
        Director.Push("TownArchive");
        Headless.Run(0.9f);
        Assert.Equal("/TownHome", Director.Url);
        Settle();
        Assert.Equal("/TownHome/TownMember/TownArchive", Director.Url);
    }

    [Fact]
    public void SecondCloseClosesNothing()
    {
        Open("TownHome", "TownMember", "CommonDialog");
        var dialog = Top;
        // Closes the same dialog on 20 successive frames, during and after its exit. Only the
        // first call may count, or TownMember below would go too.
        for (var frame = 0; frame < 20; frame++, Headless.Step())
            dialog.CloseView();
        Assert.Equal("/TownHome/TownMember", Director.Url);
    }

    [Fact]
    public void ResidentPushedOverALiveScreenDoesNotPauseIt()
    {
        Open("TownHome", "CommonChat");
        Assert.Equal(ViewState.Active, Director.TopView!.State);
    }

    [Fact]
    public void LayersStayUnseenUntilAllHaveArrivedAndThenStandInOrder()
    {
        // Holds back one layer by an unfinished job while the other two arrive. Those are active
        // but concealed, so no half-built view can be seen.
        var slow = Held["TownGvgMapLayer"] = new Job<Node>();
        Director.Push("TownGvgMap");
        Headless.Run(1);
        Assert.Equal([true, true], Screen.Node.Children.Select(node => node.ActiveInHierarchy && node.IsConcealed));

        slow.Complete(MakeScene("TownGvgMapLayer"));
        Settle();
        Assert.Equal(((View)Director.TopView!).LayerNames, Screen.Node.Children.Where(node => !node.IsConcealed).Select(node => node.Name));
        Assert.Single(Scenes.Loaded);
    }

    [Fact]
    public void LayerThatArrivesAfterASceneChangeIsDropped()
    {
        var slow = Held["TownHomeLayer"] = new Job<Node>();
        Director.Push("TownHome");
        Headless.Run(1);
        // The Title scene is ready at once, so the scene change is over before the held layer
        // completes. That layer then belongs to a screen that is gone and must leave nothing
        // behind.
        Held["Title"] = Job.Completed(Node.Detached("Title"));
        Scenes.Load("Title");
        Headless.Step();
        slow.Complete(MakeScene("TownHomeLayer"));
        Headless.Step(3);
        Assert.Empty(Scenes.FindAll<RecordingLayer>());
    }

    [Theory]
    [InlineData("unbuilt", ViewFailure.LoadFailed, 1)]
    [InlineData("unloadable", ViewFailure.LoadFailed, 1)]
    [InlineData("Initialize", ViewFailure.Broken, 1)]
    [InlineData("Enter", ViewFailure.Broken, 1)]
    public void ViewThatCannotShowItselfBecomesANoticeThatLeadsBack(string fault, ViewFailure failure, int errors)
    {
        Open("TownHome");
        // A layer that is missing or fails to load gives LoadFailed; one that arrives but throws
        // in Initialize or Enter gives Broken.
        if (fault == "unbuilt")
            Unbuilt.Add("TownGachaTopLayer");
        else if (fault == "unloadable")
            Held["TownGachaTopLayer"] = Job.Failed<Node>(new IOException());
        else
            Extras["TownGachaTopLayer"] = layer => layer.ThrowsIn = fault;

        Open("TownGachaTop");
        Settle();
        Assert.Equal((ViewNoticeLayer.SceneName, failure, errors), (Top.Node.Name, Top.View!.Failure, TakeErrors().Count));
        // Only Home and the notice are left, so the failed view's own layer has been removed.
        Assert.Equal(2, Screen.Node.Children.Count);
        Top.CloseView();
        Settle();
        Assert.Contains("Home.From TownGachaTop", Heard);

        // With the fault gone the same view opens normally, so a failure is not remembered.
        Unbuilt.Clear();
        Extras.Clear();
        Open("TownGachaTop");
        Assert.Null(Top.View!.Failure);
    }

    [Fact]
    public void WithoutEvenTheNoticeAViewGoesBackByItself()
    {
        // With the notice missing as well there is nothing to show, so the director returns to
        // TownHome and reports a single error.
        Unbuilt.Add(ViewNoticeLayer.SceneName);
        Open("TownHome", "Nowhere");
        Assert.Equal(("/TownHome", 1), (Director.Url, TakeErrors().Count));
    }

    [Fact]
    public void QueueShowsEachViewOnceOverAViewWithTwoLayers()
    {
        Open("TownGachaTop");
        var emptied = 0;
        Broker.Default.Subscribe<ViewLayerQueueEmptyMessage>(_ => emptied++);
        var queue = ComponentLocator.Get<ViewLayerQueue>();
        string[] names = ["TownMember", "CommonDialog", "TownArchive"];
        foreach (var name in names)
            queue.Enqueue(name);
        // One call starts the queue. After that each Pop brings the next view by itself, and the
        // empty message comes once, after the last has closed.
        queue.Dequeue();

        foreach (var name in names)
        {
            RunUntil(() => Director.Views.Count == 2);
            Settle();
            Assert.Equal(($"/TownGachaTop/{name}", 0), (Director.Url, emptied));
            Director.Pop();
            RunUntil(() => Director.Views.Count == 1);
        }
        Settle();
        Assert.Equal((1, true), (emptied, queue.IsDestroyed));
    }

    [Fact]
    public void EveryViewHasALayerAndNoLayerIsATopLevelScene()
    {
        // A view without a fixed list of layers must have a getter that supplies one, or it could
        // never show anything.
        Assert.All(Pellox.Views.Index.Entries.Values,
            entry => Assert.True(entry.LayerNames is [_, ..] || entry.LayerNamesGetter is not null));
        Assert.Distinct(Names.Scenes.Entries);
    }
}
