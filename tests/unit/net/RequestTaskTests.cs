/*
 * Tests how queued requests reach their senders: retry after a failure, the blocking of taps, the
 * callbacks, and the holds tied to a request. Callbacks write into the shared list heard, whose
 * content and order the tests compare. Failures are planted in the services by path and usually
 * for one request, after which the queue stands still until it is retried, cleared or told of the
 * error.
 */
using Pellox.Common;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class RequestTaskTests : ServicesTest
{
    readonly List<string> heard = [];

    public RequestTaskTests()
    {
        // The environment request answers with this version, so "7" in heard stands for a
        // successful answer.
        Services.Content.Version = "7";
        RefreshSession();
    }

    static TaskQueue Queue => TaskQueue.Current;

    [Fact]
    public void AFailedRequestHoldsTheQueueUntilItsRetrySucceeds()
    {
        var task = Fail("500");
        Assert.Equal(WebApiResult.ServerError, ((ApiRequestTaskProperty)task.TaskProperty).ResultType);

        Queue.Retry();
        RunUntil(() => !Queue.HasTasks());
        // Only the success is heard: the failure before it has not called the error or the
        // given-up callback.
        Assert.Equal(["7"], heard);
    }

    [Fact]
    public void ARequestBlocksTapsWhileItWaitsBehindAPoll()
    {
        var (owner, blocker) = (new Node("Screen").Add<ClickArea>(), ComponentLocator.Get<TapBlocker>());
        Services.Faults.Add("/api/*=slow:1");
        owner.Send(new EnvironmentRequest(), isBlockTap: false);
        // Lets the slow poll get under way, so the next request has to queue behind it. Taps must
        // be blocked from the moment of sending, not from the start of the request.
        Headless.Step(2);
        owner.Send(new EnvironmentRequest());
        Assert.True(blocker.IsBlocking);

        RunUntil(() => !Queue.HasTasks());
        Assert.False(blocker.IsBlocking);
    }

    /// <summary>
    /// The Logic column of the error decides whether the given-up callback follows the error
    /// callback. The message is published twice, and the second time must add nothing.
    /// </summary>
    [Theory]
    [InlineData("UniqueHandle", new[] { "error", "given up" })]
    [InlineData("Signup", new[] { "error" })]
    public void AKnownErrorReachesTheSenderOnce(string logic, string[] expected)
    {
        var error = new ErrorMessageApiRequestTask(GameData.Use(("Error", $"Logic\n{logic}")).Error[0]);
        Fail("Korvane.Item.Error");

        Broker.Default.Publish(error);
        Broker.Default.Publish(error);
        Assert.Equal(expected, heard);
    }

    [Theory]
    [InlineData("answered", new[] { "7 free" })]
    [InlineData("refused", new[] { "error free", "given up free" })]
    [InlineData("dropped", new[] { "given up free" })]
    [InlineData("orphaned", new string[0])]
    public void AHoldEndsWithItsRequestOrItsOwnerAndBeforeTheCallbacks(string end, string[] expected)
    {
        var (owner, busy) = (new Node("Screen").Add<ClickArea>(), new Holders());
        var blocker = ComponentLocator.Get<TapBlocker>();
        // Notes whether the hold still stands at the moment of the callback, which shows that it
        // was released beforehand.
        void Hear(string what) => heard.Add($"{what} {(busy.Any ? "held" : "free")}");
        if (end is "refused" or "dropped")
            Services.Faults.Add("/api/environment/=Korvane.Item.Error:1");

        var task = owner.Send(new EnvironmentRequest(), answer => Hear(answer.dlc_ver), _ => Hear("error"), () => Hear("given up"))
            .Holding(busy.Hold(owner)).Holding(owner.BlockTaps());
        Assert.True(busy.Any && blocker.IsBlocking);
        // The request still runs to its end, but with its owner gone no callback is made.
        if (end is "orphaned")
            owner.Node.Destroy();
        // A failed task is done before it is over: it waits for its error to be handled or for the
        // queue to be cleared, as below.
        RunUntil(() => task.IsDone);
        if (end is "refused")
            Broker.Default.Publish(new ErrorMessageApiRequestTask(GameData.Use(("Error", "Logic\nUniqueHandle")).Error[0]));
        else if (end is "dropped")
            Queue.Clear();
        RunUntil(() => task.IsOver);

        Assert.Equal(expected, heard);
        Assert.False(busy.Any || blocker.IsBlocking);
        Assert.Empty(Hold.Open);
    }

    /// <summary>
    /// Suppression lasts while a hold is open. Disposing of the first one twice must count once, or
    /// it would release the second as well.
    /// </summary>
    [Fact]
    public void OfTwoHoldsOnOneSubjectOnlyTheLastLetsGo()
    {
        var owner = new Node("Screen").Add<ClickArea>();
        var isSuppressed = false;
        Broker.Default.Subscribe<PlayerRankUpSuppressMessage>(message => isSuppressed = message.IsSuppress);
        var (first, second) = (owner.SuppressRankUp(), owner.SuppressRankUp());

        first.Dispose();
        first.Dispose();
        Assert.True(isSuppressed);
        second.Dispose();
        Assert.False(isSuppressed);
    }

    /// <summary>
    /// Plants the fault for one request and returns while the failed task still holds the queue, so
    /// the caller decides how it goes on.
    /// </summary>
    APIRequestTask<EnvironmentRequest, EnvironmentResponse> Fail(string fault)
    {
        Services.Faults.Add($"/api/environment/={fault}:1");
        var task = new EnvironmentRequest().ToTask()
            .OnResponse(response => heard.Add(response.dlc_ver), _ => heard.Add("error"), () => heard.Add("given up"))
            .AddToTaskQueue();
        RunUntil(Queue.HasFailureTask);
        return task;
    }
}
